namespace Korvane.Services;

static class ArchiveShares
{
    public static void Share(PlayerInitializeResponse response, Call call) =>
        response.character_rank_unit_conditions =
        [
            .. ArchiveHandlers.ShowCounts(call.Player, call.Player.ShowsByUnitId.Keys),
            .. call.Player.DrillsByUnitId.Keys.Select(unitId => DrillHandlers.DrillCount(call.Player, unitId)),
            .. call.Player.DuetsByUnitId.Keys.Select(unitId => DuetHandlers.DuetCount(call.Player, unitId)),
        ];
}
