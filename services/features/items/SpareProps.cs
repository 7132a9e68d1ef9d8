namespace Korvane.Services;

/// <summary>What lies in the Prop Room of somebody who has played for a while.</summary>
static class SpareProps
{
    /// <summary>Kind, level, polish and the points of both sheens.</summary>
    static readonly (int KindId, int Level, int Polish, int Lamp, int Moon)[] Treasures =
    [
        (8, 15, 12, 75, 35), (2, 15, 0, 40, 0), (1, 10, 0, 0, 10), (1, 5, 0, 10, 0), (24, 15, 6, 0, 65), (26, 10, 0, 30, 0),
        (9, 10, 8, 0, 0), (6, 1, 0, 0, 0), (29, 15, 5, 0, 0), (37, 40, 0, 0, 0), (23, 5, 0, 0, 0), (32, 1, 0, 0, 0), (33, 15, 9, 0, 0),
    ];

    /// <summary>Mostly finds, and one of everything that can be worked on. The last one is kept safe.</summary>
    public static void Furnish(Player player, int count, Random dice)
    {
        var (kinds, level) = (Props.Ordinary, Props.LevelIn(player.ClearedScene));
        for (var left = count - Treasures.Length; left > 0; left--)
            player.Keep(Props.Make(dice.Pick(kinds), dice.Next(level + 1), (EquipmentGradeType)dice.Next(1, 6), dice));
        foreach (var treasure in Treasures.Take(count))
        {
            var kind = Tables.Equipment.Row(treasure.KindId);
            var stars = Props.IsOrdinary(kind) ? 0 : 1;
            var prop = player.Keep(Props.Make(kind, treasure.Level, EquipmentGradeType.s_grade, dice, stars));
            (prop.ace_aura_point, prop.legend_aura_point) = (treasure.Lamp, treasure.Moon);
            prop.PolishTo(treasure.Polish);
        }
        player.LockedPropIds.Add(player.Props[^1].player_equipment_id);
    }
}
