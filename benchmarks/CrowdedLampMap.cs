/*
 * Puts up to twenty teams on the streets of the Lamp Round's map, presses a finger on it and drags
 * it in a slow loop. Each frame is measured twice in a row: as the engine steps it, and as the
 * bare drawing on a separate surface. Run compares the sums of both over the last 300 frames and
 * also fails if a single one of these allocates.
 */
using System.Numerics;
using Korvane.Engine;
using Korvane.Network.Apis;
using Korvane.Tour;
using Korvane.Town.MultiPvp;
using Korvane.Town.Produce;
using Pellox.Common;
using SkiaSharp;
using Thandry.Services.Core;

namespace Korvane.Benchmarks;

/// <summary>
/// The map of the Lamp Round is dragged to and fro with twenty teams on their way. A frame may cost 1.25 times the bare drawing of its
/// picture, and none may allocate.
/// </summary>
static class CrowdedLampMap
{
    const float MostRatio = 1.25f;
    const int Teams = 20, Frames = 300;

    public static bool Run()
    {
        using var game = new GameSession();
        game.Start();
        Headless.DecodesOnDemand = false;
        game.GoToMap();
        ComponentLocator.Get<ProduceDirector>().Clear();
        Scenes.FindAll<FixedScroll>().ForEach(carousel => carousel.Enabled = false);
        // The bundles of the screens before are unloaded after ten seconds.
        Headless.Run(11);
        var view = game.Layer<TownMultiPvpMapLayer>().mapView;
        LampRound.Map.Update(new MultiPvpMapDifference { site_entry_info = new() { is_updated = true, site_entries = Crowd() } });
        view.UpdateUI();

        using var surface = SKSurface.Create(new SKImageInfo(Display.PixelWidth, Display.PixelHeight, SKImageInfo.PlatformColorType));
        var grip = PointerScript.CenterOf(view.Node) + new Vector2(0, -220);
        Input.Press(grip);
        // Twice as many frames are run as are judged. The first 300 are dropped, so that one-time
        // costs of the start do not count.
        var frames = Enumerable.Range(0, 2 * Frames).Select(frame =>
        {
            // At frame 0 both cosines are 1 and the offset is zero, so the drag starts at the grip
            // without a jump. From there x swings between -300 and 0 and y between -160 and 0, at
            // different speeds, so the path keeps changing.
            Input.Move(grip + new Vector2(-150 + 150 * MathF.Cos(frame / 20f), -80 + 80 * MathF.Cos(frame / 17f)));
            return TwelveFigures.Step() with { Bare = TwelveFigures.Bare(surface) };
        }).ToList()[Frames..];

        var (ratio, allocating) =
            (frames.Sum(frame => frame.Ours) / frames.Sum(frame => frame.Bare), frames.Count(frame => frame.Allocates));
        Console.WriteLine($"The moving map with {Teams} teams against its bare drawing: {ratio:0.00} times (at most {MostRatio}), "
            + $"{frames.Average(frame => frame.Ours):0.0} ms a frame; "
            + $"{allocating} of {Frames} frames allocate.");
        return ratio <= MostRatio && allocating == 0;
    }

    /// <summary>
    /// A street may be listed by more than one site, hence Distinct before the first twenty are
    /// taken. Players are reused in turn if there are fewer of them than streets.
    /// </summary>
    static MultiPvpSiteEntry[] Crowd() => [..
        from street in LampRound.Sites.SelectMany(site => site.SiteLinks).Distinct().Take(Teams).Index()
        let player = LampRound.Map.BattleGroupPlayers[street.Index % LampRound.Map.BattleGroupPlayers.Length]
        select new MultiPvpSiteEntry
        {
            // Ids start at 1. The team set out a minute ago and arrives 100 to 119 seconds from
            // now, so it is between its two sites when the measuring starts.
            id = street.Index + 1,
            player_id = player.player_id,
            world_id = player.world_id,
            from_master_site_id = street.Item.Site1Id,
            to_master_site_id = street.Item.Site2Id,
            entered_at = ServerDateTime.Now.AddSeconds(-60).ToISOString(),
            arrival_schedule_at = ServerDateTime.Now.AddSeconds(100 + street.Index).ToISOString(),
        }];
}
