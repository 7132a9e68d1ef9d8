/*
 * Adds up one battle log in a single UnitActivity and gives it to both lists, so their figures
 * come from the same count. SideOf picks deck and rank by attack or defense, and the right side
 * takes whichever role IsDefenseLeft does not give to the left. BattleResult must be set before
 * the view is initialized.
 */
namespace Korvane.Common.LiveResult;

/// <summary>Who dealt, took and restored how much in a fight, both sides next to each other.</summary>
public sealed class CommonLiveResultDetailLayer : ViewLayer<CommonLiveResultDetailProperties>
{
    public CommonUniqueDialog dialog = null!;
    public UnitList leftList = null!;
    public UnitList rightList = null!;

    protected override void InitializeOnce()
    {
        var battle = Properties.BattleResult!;
        var log = battle.RealtimeBattleResult;
        var activity = new UnitActivity(log);
        // A fight ended by force has no winner. Null stays null when it is negated for the right
        // side, so neither list is marked as won or lost.
        bool? isLeftWin = log.BattleResultType == BattleResultType.force_end ? null : log.IsWin;
        UnitList.Side SideOf(bool isDefense, string? name, bool? isWin) => isDefense
            ? new(battle, activity, log.defense_unit_deck, name, log.defense_player_rank, isWin)
            : new(battle, activity, log.attack_unit_deck, name, log.attack_player_rank, isWin);

        // An empty override counts as none and falls back to the player's own name.
        var ownName = Properties.OverrideLeftPlayerName is [_, ..] given ? given : EntityRepository.Get<PlayerEntity>().Player.name;
        var left = SideOf(Properties.IsDefenseLeft, ownName, isLeftWin);
        if (Properties.OverrideLeftPlayerProfile is { } ally)
            leftList.SetupForOtherPlayer(left with { Rank = ally.Rank }, ally);
        else
            leftList.SetupForSelfPlayer(left);

        var right = SideOf(!Properties.IsDefenseLeft, Properties.RightPlayerName, !isLeftWin);
        if (Properties.RightPlayerProfile is { } rival)
            rightList.SetupForOtherPlayer(right, rival);
        else
            rightList.SetupForNpcPlayer(right, Properties.OverrideThumbnailInfo);

        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        dialog.Open();
    }
}
