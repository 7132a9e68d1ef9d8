namespace MasterData;

public sealed partial class BattleUnitStateResistanceParameterData
{
    /// <summary>
    /// Looked up on first use and then kept; a miss stays null and is searched again.
    /// </summary>
    public BattleUnitStateData? BattleUnitState => field ??= Tables.BattleUnitState.FirstOrDefaultWithErrorLog(StateId);
}
