using Korvane.Engine;
using Korvane.Services;
using Korvane.Tour;
using Korvane.Town.Battle;
using Korvane.Town.Produce;
using Pellox.Common;
using SkiaSharp;
using Thandry.Services.Core;

namespace Korvane.Benchmarks;

/// <summary>
/// Six against six at fourfold speed, drawn without a GPU. A frame may cost 1.25 times the bare drawing of its picture, the slowest in a
/// hundred twice the usual one. Only what begins may allocate: an entry, a blow, a word, an entrance. That is fewer than half of the
/// frames while the log plays, and none of the battle's own with the log held in mid-song.
/// </summary>
static class TwelveFigures
{
    const float MostRatio = 1.25f, MostSpread = 2, MostPlayingShare = .48f;

    // The fight is played this often, and each frame counts at its best, so that a busy machine is not taken for a slow frame.
    const int Rounds = 4;
    const int HeldFrames = 300;

    // The app looks after its downloads and notices once a second.
    const int MostAllocating = HeldFrames / 40;

    public static bool Run()
    {
        using var game = new GameSession();
        game.Start();
        Headless.DecodesOnDemand = false;
        game.GoToTown(Preset.Veteran);
        // What goes on unseen behind the battle has benchmarks of its own.
        ComponentLocator.Get<ProduceDirector>().Clear();
        Scenes.FindAll<FixedScroll>().ForEach(carousel => carousel.Enabled = false);
        BattlePreferences.BattleSpeed = BattleSpeed.Four;
        var battle = game.Duel(seed: 3);
        var rounds = Enumerable.Range(0, Rounds).Select(_ => Play(game, battle)).ToList();
        var frames = Enumerable.Range(0, rounds.Min(round => round.Count))
            .Select(index => (Ours: rounds.Min(round => round[index].Ours), Bare: rounds.Min(round => round[index].Bare))).ToList();

        var ratio = frames.Sum(frame => frame.Ours) / frames.Sum(frame => frame.Bare);
        double[] sorted = [.. frames.Select(frame => frame.Ours).Order()];
        var (median, slow) = (sorted[sorted.Length / 2], sorted[sorted.Length * 99 / 100]);
        var (playing, held) = (rounds[^1].Count(frame => frame.Allocates), AllocatingWhileHeld(game, battle));
        Console.WriteLine($"Twelve figures at 4× against their bare drawing: {ratio:0.00} times (at most {MostRatio}); the usual frame "
            + $"takes {median:0.0} ms and the 99th percentile {slow / median:0.00} times that (at most {MostSpread}); {playing} of "
            + $"{frames.Count} frames allocate while the log plays (at most {MostPlayingShare:0%}), "
            + $"and {held} of {HeldFrames} while it is held (at most {MostAllocating}).");
        return ratio <= MostRatio && slow / median <= MostSpread && playing <= frames.Count * MostPlayingShare && held <= MostAllocating;
    }

    static List<Frame> Play(GameSession game, PlaybackBattleResult battle)
    {
        var context = game.Watch(new() { BattleResult = battle }).Context;
        game.WaitForClock(battle.BattleResource.BattleStartMilliseconds + 500);
        Renderer.Render();
        using var surface = SKSurface.Create(new SKImageInfo(Display.PixelWidth, Display.PixelHeight, SKImageInfo.PlatformColorType));
        List<Frame> frames = [];
        while (context.BattleActions.Count > 0)
            frames.Add(Step() with { Bare = Bare(surface) });
        game.Back();
        return frames;
    }

    static int AllocatingWhileHeld(GameSession game, PlaybackBattleResult battle)
    {
        var context = game.Watch(new() { BattleResult = battle }).Context;
        game.WaitFor(() => context.CurrentTurnNumber > 1 && context.Avatars.Any(avatar => avatar.IsUsingSkill));
        context.IsBattleTimeCalculation = false;
        for (var frame = 0; frame < HeldFrames; frame++)
            Step();
        return Enumerable.Range(0, HeldFrames).Count(_ => Step().Allocates);
    }

    public static Frame Step()
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        var milliseconds = Meters.ThreadMillisecondsOf(static () =>
        {
            MainLoop.Step(Headless.FrameSeconds);
            Renderer.Render();
        });
        return new(milliseconds, GC.GetAllocatedBytesForCurrentThread() > before);
    }

    public static double Bare(SKSurface surface)
    {
        using var recorder = new SKPictureRecorder();
        Renderer.PaintOn(recorder.BeginRecording(SKRect.Create(Display.PixelWidth, Display.PixelHeight)));
        using var picture = recorder.EndRecording();
        return Meters.ThreadMillisecondsOf(() => surface.Canvas.DrawPicture(picture));
    }

    public readonly record struct Frame(double Ours, bool Allocates, double Bare = 0);
}
