/*
 * Opens the festival's map in a running game and times its frames in alternating rounds, one
 * without notices and one with 200 a second. Send notes each notice in one list before announcing
 * it, and a subscription notes in a second list what arrives. Run passes when the two lists are
 * equal and the best busy round costs at most 1.25 times the best quiet one.
 */
using Korvane.Engine;
using Korvane.Network.Protobufs;
using Korvane.Tour;
using MasterData;
using Pellox.Town.Live.Gvg;

namespace Korvane.Benchmarks;

/// <summary>With 200 notices a second a frame of the festival's map may cost a quarter more, and none may be lost or reordered.</summary>
static class BusyFestival
{
    const int Rounds = 8, Frames = 120, NoticesASecond = 200;
    const double MostRatio = 1.25;

    public static bool Run()
    {
        Renderer.WarmUp();
        using var game = new GameSession();
        game.Start();
        game.GoToFestival();
        var sites = GvgUtility.War.Sites!;
        // The count heard is read back from the war's own site, not from the message, so equal
        // lists also show that each update had been applied by the time its message came.
        List<(int SiteId, int Count)> sent = [], heard = [];
        using var listening = GvgVessaMessageBroker.Current.Subscribe<VessaReceivedUpdateSiteUnitsMessage>(message =>
            heard.Add((message.SiteId, GvgUtility.War.GetSite(message.SiteId)!.DefenseEntriesCount)));

        // The two take turns, so that the machine's load weighs on both alike.
        var rounds = Enumerable.Range(0, Rounds).Select(_ => (Quiet: Measure(0), Busy: Measure(NoticesASecond))).ToList();
        game.Settle();
        var (quiet, busy, isWhole) = (rounds.Min(round => round.Quiet), rounds.Min(round => round.Busy), sent.SequenceEqual(heard));
        Console.WriteLine($"The festival's map: {busy:0.00} ms with {NoticesASecond} notices a second, {quiet:0.00} ms without "
            + $"({busy / quiet:0.00} times, at most {MostRatio}); {heard.Count} of {sent.Count} came, in order: {isWhole}.");
        return isWhole && busy / quiet <= MostRatio;

        double Measure(int rate)
        {
            var (before, times) = (sent.Count, new double[Frames]);
            for (var frame = 0; frame < Frames; frame++)
            {
                // Sends what is due by the end of this frame, counted from the start of this
                // round, so fractions carry over to later frames. A rate of 0 sends nothing.
                // Counts run from 1 to 7 while the sites are taken in turn.
                while (sent.Count - before < rate * (frame + 1) * Headless.FrameSeconds)
                    Send(sites[sent.Count % sites.Length].Id, count: 1 + sent.Count % 7);

                // A real frame has this long for the socket too.
                Thread.Sleep(4);
                times[frame] = Stopwatches.Milliseconds(() =>
                {
                    Headless.Step();
                    Renderer.Render();
                });
            }
            return times.Average();
        }

        void Send(int siteId, int count)
        {
            sent.Add((siteId, count));
            game.Services.Realtime.Announce(GvgSectionType.update_site_units,
                new GvgUpdateSiteUnits { SiteId = siteId, DefenderStack = count });
        }
    }
}
