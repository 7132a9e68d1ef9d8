/*
 * Opens the rehearsal screen for one unit, holds a note's button for six seconds and compares the
 * scene before and after. The bytes allocated in opening the screen are the yardstick: one
 * rehearsal may take at most 2 percent of them. Components and picture paths are listed before the
 * hold, and a timer takes the second reading while the button is still down.
 */
using Korvane.Engine;
using Korvane.Network.Apis;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Tour;
using Korvane.Town.Member;
using Korvane.Town.Member.Lesson;
using Pellox.Common;
using Thandry.Services.Core;
using Thandry.Services.Network;

namespace Korvane.Benchmarks;

/// <summary>A held rehearsal button only changes numbers: it builds no object, loads no picture, and allocates little.</summary>
static class HeldRehearsal
{
    const float HeldSeconds = 6;
    const double MostShareOfOpening = 0.02;

    public static bool Run()
    {
        using var game = new GameSession();
        game.GoToTown(Preset.Veteran);
        // Tuples compare their first part first: the unit with the most star levels still to gain
        // wins, and the higher maximum decides a tie.
        var unit = EntityRepository.Get<PlayerUnitEntity>().SubUnits.MaxBy(
            unit => (unit.MaxStarLevel - unit.character.star_level, unit.MaxStarLevel))!;
        var top = new UnitLessonTopRequest().ToTask().AddToTaskQueue();
        game.Settle();
        var bag = new TownMemberLessonDialogProperties { PlayerSubUnitId = unit.id, LessonSeeds = top.Response!.lesson_seeds };
        var opening = Allocated(() => game.Open("TownMemberLessonDialog", bag));

        var notes = game.Layer<TownMemberLessonDialogLayer>().items[0];
        // These must be read after the screen is open and before the hold, as they are what the
        // timer's readings are set against.
        var (objects, pictures, held) = (Scenes.FindAll<Component>(), Pictures(), notes.PossessionCount);
        var (built, loaded, bytes, lessons) = (0, 0, 0L, 0L);
        var before = GC.GetAllocatedBytesForCurrentThread();
        // Counted just before the button is let go, which sends the report.
        Timers.After(HeldSeconds - 0.1, () =>
        {
            (bytes, lessons) = (GC.GetAllocatedBytesForCurrentThread() - before, held - notes.PossessionCount);
            (built, loaded) = (Scenes.FindAll<Component>().Except(objects).Count(), Pictures().Except(pictures).Count());
        });
        // The timer above fires within this call, 5.9 seconds in, so its figures are there when it
        // returns.
        PointerScript.Hold(PointerScript.CenterOf(notes.Node), HeldSeconds);

        var share = (double)bytes / lessons / opening;
        Console.WriteLine($"A held rehearsal button: {lessons} rehearsals build {built} components, load {loaded} pictures (0 allowed); "
            + $"each allocates {bytes / lessons / 1024.0:0.0} KB, {share:0.000} of opening the screen (at most {MostShareOfOpening}).");
        return built + loaded == 0 && share <= MostShareOfOpening;
    }

    /// <summary>
    /// Paths are compared as a set, so a picture that moves to another loader does not count as
    /// newly loaded.
    /// </summary>
    static List<string?> Pictures() => [.. Scenes.FindAll<UITextureLoader>().Select(loader => loader.CurrentCallPath)];

    /// <summary>
    /// The counter covers the calling thread alone; work done on other threads is not included.
    /// </summary>
    static long Allocated(Action work)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        work();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
