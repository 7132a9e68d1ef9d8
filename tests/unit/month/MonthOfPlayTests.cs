/*
 * Plays a scripted game day by day up to the last planned day, prints a line for each, and then
 * judges the records. The checks read only Days and FirstPaid, so they mean something only once
 * the days have been played. At the end the planned figures are compared with those reached,
 * features that never paid are listed, and broken rules are reported by name.
 */
namespace Korvane.Tests;

/// <summary>The balance of the whole game. With -showLiveOutput it prints the month, day by day.</summary>
public sealed class MonthOfPlayTests(ITestOutputHelper output) : ScriptedPlayer
{
    /// <summary>
    /// A share of the planned figure, either way: a planned rank of 4 accepts 3 to 5, and a planned
    /// scene of 7 accepts 5.25 to 8.75, so 6 to 8.
    /// </summary>
    const double Tolerance = 0.25;

    /// <summary>
    /// Keep the days rising: the last entry also decides how many days are played, and each day
    /// number minus one is an index into Days.
    /// </summary>
    static readonly (int Day, int Scene, int Rank, int Presence)[] Planned =
        [(1, 7, 4, 16_000), (7, 21, 15, 84_000), (30, 42, 26, 250_000)];

    [Fact]
    public void ThirtyDaysGoAsPlanned()
    {
        output.WriteLine("day scene rank Presence performers   won deeds minutes");
        while (Days.Count < Planned[^1].Day)
        {
            PlayADay();
            AssertASignInChangesNothing();
            var day = Days[^1];
            output.WriteLine($"{day.Number,3} {day.Scene,5} {day.Rank,4} {day.Presence,8} {day.Performers,10} {day.WinRate,5:P0} "
                + $"{day.Deeds.Count,5} {MinutesToKeepUp(day),7:F0}");
        }
        output.WriteLine(string.Join(", ", FirstPaid.Select(first => $"{first.Key} {first.Value}")));
        AssertBothSidesAgree();

        // All three checks run even if the first fails, so one long run shows every kind of
        // deviation.
        Assert.Multiple(
            () => Assert.All(Planned, plan => AssertNear(plan, Days[plan.Day - 1])),
            () => Assert.Empty(Enum.GetValues<Feature>().Except(FirstPaid.Keys)),
            () => Assert.Empty(WhatMustNeverHappen().Where(rule => rule.HasHappened).Select(rule => rule.Name)));
    }

    static void AssertNear((int Day, int Scene, int Rank, int Presence) plan, PlayedDay day)
    {
        foreach (var (planned, reached) in new[] { (plan.Scene, day.Scene), (plan.Rank, day.Rank), (plan.Presence, day.Presence) })
            Assert.InRange(reached, planned * (1 - Tolerance), planned * (1 + Tolerance));
    }

    /// <summary>Two minutes for each visit, five seconds for each deed, and the Finales at double speed.</summary>
    static double MinutesToKeepUp(PlayedDay day) => 4 + day.Deeds.Count(deed => deed <= Feature.Costumes) / 12.0
        + day.Fights.Where(fight => fight.Mode == GameMode.boss).Sum(finale => finale.Seconds / 120);

    // That the odds add up is the auditions' test, and that logs can be played back the fights'.
    (string Name, bool HasHappened)[] WhatMustNeverHappen()
    {
        var fights = Days.SelectMany(day => day.Fights).ToList();
        // Every rule is worked out while the array is built. Zipping with Skip(2) compares day 1
        // with day 3, day 2 with day 4 and so on, and an equal Presence counts as not growing.
        return
        [
            ("a balance below zero", Days.Exists(day => day.LowestHolding < 0)),
            ("fewer than ten things to do on a day", Days.Exists(day => day.Deeds.Distinct().Count() < 10)),
            ("five visits without growing", Days.Zip(Days.Skip(2)).Any(pair => pair.Second.Presence <= pair.First.Presence)),
            ("more than ten days in front of one Finale", Days.CountBy(day => day.Scene).Any(scene => scene.Value > 10)),
            ("a newcomer losing the first Finales",
                fights.Exists(fight => fight is { Mode: GameMode.boss, Scene: <= 2, Log.IsWin: false })),
            ("an evening without a show that is won four times in five", Days.Exists(day => day.WinRate < 0.8)),
            ("a fight of over 80 seconds", fights.Exists(fight => fight.Seconds > 80)),
            ("fights outside 15 to 60 seconds on average",
                fights.GroupBy(fight => fight.Mode).Any(kind => kind.Average(fight => fight.Seconds) is < 15 or > 60)),
            ("a rank cap that holds for more than five days", Days.Count(day => day.IsHeldByTheCap) > 5),
            ("more than 25 minutes a day to keep up, after the first three", Days.Skip(3).Any(day => MinutesToKeepUp(day) > 25)),
        ];
    }
}
