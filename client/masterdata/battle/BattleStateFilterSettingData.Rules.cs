namespace MasterData;

public sealed partial class BattleStateFilterSettingData
{
    /// <summary>
    /// Only the start is checked, because the row carries no end date.
    /// </summary>
    public bool IsValid => ServerDateTime.IsValidStartAt(StartAt);
}
