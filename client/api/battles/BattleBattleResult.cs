namespace Korvane.Network.Apis;

public partial class BattleBattleResult
{
    bool? isWin;

    /// <summary>For the attacker, unless the log has been turned to the other side.</summary>
    public bool IsWin => isWin ?? (BattleResultType)battle_result_type == BattleResultType.win;

    public void SetWin(bool value) => isWin = value;
}
