/*
 * Opens a fight on the battle screen or on the detail screen, with the rival on the right in both.
 * BasePvpTopLayer uses it for a new fight and BasePvpHistoryLayer for a replay.
 */
using Korvane.Common;
using Korvane.Town.Battle;

namespace Korvane.Town.Live.Pvp;

/// <summary>A fight of either contest, new or from the history, and the two ways to look at it.</summary>
public sealed record PvpFight(IBattleResult Result, IPvpPlayerProfile Rival, bool IsAttack)
{
    const int DuelBoards = 3, CupBoards = 5;
    const string BattleBgmCue = "battle";

    public void Watch()
    {
        // Each contest has its own properties type, which marks the player's side in its own way.
        // A game mode other than pvp_ex_attack is treated as a duel.
        BattleProperties properties = Result.GameMode == GameMode.pvp_ex_attack
            ? new PvpExBattleProperties { IsAttack = IsAttack, BgResourceId = CupBoards }
            : new PvpBattleProperties { BattleType = IsAttack ? PvpBattleType.attack : PvpBattleType.defense, BgResourceId = DuelBoards };
        (properties.BattleResult, properties.BgmCue) = (Result, BattleBgmCue);
        (properties.RightPlayerName, properties.RightPlayerProfile) = (Rival.PlayerName, Rival);
        ViewDirector.Current.Push("Battle", properties);
    }

    public void ShowDetail() => ViewDirector.Current.Push("CommonLiveResultDetail", new CommonLiveResultDetailProperties
    {
        BattleResult = Result, IsDefenseLeft = !IsAttack, RightPlayerName = Rival.PlayerName, RightPlayerProfile = Rival,
    });
}
