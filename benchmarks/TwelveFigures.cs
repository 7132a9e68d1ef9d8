using Korvane.Engine;
using Korvane.Services;
using Korvane.Tour;
using Korvane.Town.Battle;
using SkiaSharp;

namespace Korvane.Benchmarks;

/// <summary>
/// Six against six at fourfold speed, drawn without a GPU. A frame may cost 1.25 times the bare drawing of its picture, the slowest in a
/// hundred twice the usual one, and a frame in which nothing begins may not allocate.
/// </summary>
static class TwelveFigures
{
    const float MostRatio = 1.25f, MostSpread = 2;

    // The fight is played this often, and each frame counts at its best, so that a busy machine is not taken for a slow frame.
    const int Rounds = 4;

    public static bool Run()
    {
        using var game = new GameSession();
        game.Start();
        Headless.DecodesOnDemand = false;
        game.GoToTown(Preset.Veteran);
        BattlePreferences.BattleSpeed = BattleSpeed.Four;
        var battle = game.Duel(seed: 3);
        var rounds = Enumerable.Range(0, Rounds).Select(_ => Play(game, battle)).ToList();
        var frames = Enumerable.Range(0, rounds.Min(round => round.Count))
            .Select(index => (Ours: rounds.Min(round => round[index].Ours), Bare: rounds.Min(round => round[index].Bare))).ToList();

        var ratio = frames.Sum(frame => frame.Ours) / frames.Sum(frame => frame.Bare);
        double[] sorted = [.. frames.Select(frame => frame.Ours).Order()];
        var (median, slow) = (sorted[sorted.Length / 2], sorted[sorted.Length * 99 / 100]);
        var quiet = rounds[^1].FindAll(frame => frame.IsQuiet);
        var allocating = quiet.Count(frame => frame.Bytes > 0);
        Console.WriteLine($"Twelve figures at 4× against their bare drawing: {ratio:0.00} times (at most {MostRatio}); the usual frame takes "
            + $"{median:0.0} ms and the 99th percentile {slow / median:0.00} times that (at most {MostSpread}); "
            + $"{allocating} of {quiet.Count} frames in which nothing begins allocate (at most 0).");
        return ratio <= MostRatio && slow / median <= MostSpread && allocating == 0;
    }

    static List<Frame> Play(GameSession game, PlaybackBattleResult battle)
    {
        var context = game.Watch(new() { BattleResult = battle }).Context;
        game.WaitForClock(battle.BattleResource.BattleStartMilliseconds + 500);
        Renderer.Render();
        using var surface = SKSurface.Create(new SKImageInfo(Display.PixelWidth, Display.PixelHeight, SKImageInfo.PlatformColorType));
        var hasBegun = false;
        using var blows = Broker.Default.Subscribe<StartAttackEffect>(_ => hasBegun = true);
        using var changes = Broker.Default.Subscribe<UpdateAvatarThumbnail>(_ => hasBegun = true);
        using var bows = Broker.Default.Subscribe<AvatarUpdateAlive>(message => hasBegun |= IsDown(context, message.Id));

        List<Frame> frames = [];
        while (context.BattleActions.Count is > 0 and var pending)
        {
            (hasBegun, var before) = (false, GC.GetAllocatedBytesForCurrentThread());
            var ours = Stopwatches.Milliseconds(static () =>
            {
                MainLoop.Step(Headless.FrameSeconds);
                Renderer.Render();
            });
            var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            frames.Add(new(ours, Bare(surface), bytes, IsQuiet: !hasBegun && context.BattleActions.Count == pending));
        }
        game.Back();
        return frames;
    }

    static bool IsDown(StateContext context, string uuid) => context.Avatars.Any(avatar => avatar.Uuid == uuid && !avatar.IsAlive);

    static double Bare(SKSurface surface)
    {
        using var recorder = new SKPictureRecorder();
        Renderer.PaintOn(recorder.BeginRecording(SKRect.Create(Display.PixelWidth, Display.PixelHeight)));
        using var picture = recorder.EndRecording();
        return Stopwatches.Milliseconds(() => surface.Canvas.DrawPicture(picture));
    }

    readonly record struct Frame(double Ours, double Bare, long Bytes, bool IsQuiet);
}
