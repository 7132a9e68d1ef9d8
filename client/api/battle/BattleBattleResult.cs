namespace Korvane.Network.Apis;

public partial class BattleBattleResult
{
    bool? isWin;

    public BattleResultType BattleResultType => (BattleResultType)battle_result_type;

    /// <summary>For the side that is shown at the left; that is the attacker, unless <see cref="SetWin"/> has said otherwise.</summary>
    public bool IsWin => isWin ?? BattleResultType == BattleResultType.win;

    public void SetWin(bool value) => isWin = value;

    /// <summary>None of the units that begin on the field is the player's. Reserves do not count.</summary>
    public bool IsOtherPlayerBattle(bool isOwnerIdIncludeWorldId)
    {
        var worldId = EntityRepository.Get<PlayerEntity>()?.Player.world_id ?? 0;
        return !attack_unit_deck.forward_units.Concat(defense_unit_deck.forward_units)
            .Any(unit => unit.IsSameUser(PlayerEntity.PlayerId, worldId, isOwnerIdIncludeWorldId));
    }
}

public partial class BattleBattleResource
{
    /// <summary>Every time in the log counts from here.</summary>
    public int BattleStartMilliseconds => opening_seconds * 1000;
}
