using static Korvane.Town.Battle.Constants;
using GvgUnit = Korvane.Network.Protobufs.GvgUnit;

namespace Korvane.Town.Battle;

/// <summary>A battle while it is played back: its avatars, the timeline, the clock and the House gauge.</summary>
/// <param name="broker">The owner's own, since the stage and a Finale play at the same time.</param>
public abstract partial class StateContextBase(Component owner, Broker broker, BattleSetting battleSetting)
{
    readonly List<Avatar> avatars = [];

    /// <summary>Setting it builds avatars, timeline and gauge anew. The clock, the turn and the stocked lines stay.</summary>
    public IBattleResult BattleResult
    {
        get;
        set
        {
            field = value;
            CreateAvatars();
            CreateDanceUuIds();
            CreateBattleData();
            AppealGaugeCalculator = new(avatars, RemainingTurnNumber);
        }
    } = null!;

    /// <summary>The player's Front and Wings, then the opponent's.</summary>
    public IReadOnlyList<Avatar> Avatars => avatars;

    public Component OwnerBehaviour => owner;
    public Node OwnerObject => owner.Node;
    public Broker Broker => broker;
    public BattleSetting BattleSetting => battleSetting;

    /// <summary>The attacking deck stands at the left.</summary>
    public bool IsPlayerAttack { get; set; }

    public int PlayerRank { get; private set; }
    public int EnemyRank { get; private set; }
    public BattleLayerBase BattleLayerBase { get; set; } = null!;
    public ProduceReward? Reward { get; set; }
    public string BossSkeletonId { get; set; } = "";
    public int CurrentTurnNumber { get; set; }
    public float CurrentBattleMilliseconds { get; set; }
    public bool IsBattleTimeCalculation { get; set; }

    /// <summary>The player's own units in the Front, by their places.</summary>
    public (string Name, string Uuid)[] DanceUuIds { get; protected set; } = [];

    /// <summary>Lines that wait until the log is showing.</summary>
    public List<LogCell.Parameter> StockMessageLogs { get; } = [];

    public AppealGaugeCalculator AppealGaugeCalculator { get; private set; } = new([], UnlimitedTurn);

    public int RemainingTurnNumber => Fight.escape_turn_count is not UnlimitedTurn and var limit
        ? limit - CurrentTurnNumber + 1
        : UnlimitedTurn;

    /// <summary>At the Lamp Round and the Square Festival the visitors stand at the left even if the hosts are the player's.</summary>
    public bool IsPlayerRight { get; init; }

    public bool IsLeftWin => Fight.IsWin;
    public bool IsWin => IsLeftWin != IsPlayerRight;
    public bool IsEnabledBossSkeleton => BossSkeletonId != "";

    /// <summary>Despite its name, the ids of the sub-units in the player's Front.</summary>
    public int[] UseCharacterIds =>
        [.. GetAvatars(isPlayer: true, FieldType.Forward).Select(avatar => avatar.SubUnitId).Distinct()];

    public bool IsOtherPlayerBattle => Fight.IsOtherPlayerBattle(BattleResult.IsOwnerIdIncludeWorldId());

    public (int FavoriteSubUnitId, int[] UseCharacterIds) VoiceCharacter =>
        (IsOtherPlayerBattle ? 0 : EntityRepository.Get<PlayerEntity>().FavoriteSubUnitId, UseCharacterIds);

    BattleBattleResult Fight => BattleResult.RealtimeBattleResult;

    public string GetAvatarLogColor(bool isPlayer) => isPlayer ? battleSetting.PlayerLogColorString : battleSetting.EnemyLogColorString;

    /// <summary>One side's Front or Wings as it stands now, in order.</summary>
    public Avatar[] GetAvatars(bool isPlayer, FieldType fieldType) =>
        [.. avatars.Where(avatar => avatar.IsPlayer == isPlayer && avatar.FieldType == fieldType).OrderBy(avatar => avatar.Order)];

    protected virtual void CreateDanceUuIds()
    {
        var worldId = EntityRepository.Get<PlayerEntity>()?.Player.world_id ?? 0;
        var front = avatars.Where(avatar => avatar.FieldType == FieldType.Forward).OrderBy(avatar => avatar.Order).ToList();
        var namesWorld = BattleResult.IsOwnerIdIncludeWorldId();
        var own = front.FindAll(avatar => avatar.UserInfo.IsSameUser(PlayerEntity.PlayerId, worldId, namesWorld));
        var dancers = own is [] ? front.FindAll(avatar => avatar.UserInfo.owner_id == avatars[0].UserInfo.owner_id) : own;
        foreach (var (index, dancer) in dancers.Index())
            dancer.SetMotionPositionIndex(index);
        DanceUuIds = [.. dancers.Select(dancer => ("", dancer.Uuid))];
    }

    void CreateAvatars()
    {
        var (attack, defense) = ((Fight.attack_unit_deck, Fight.attack_player_rank), (Fight.defense_unit_deck, Fight.defense_player_rank));
        ((var playerDeck, PlayerRank), (var enemyDeck, EnemyRank)) = IsPlayerAttack ? (attack, defense) : (defense, attack);
        var extra = (BattleResult as GvgBattleDetailResult)?.Extra;
        avatars.Clear();
        AddAvatars(playerDeck.forward_units, isPlayer: true, FieldType.Forward, extra?.Attack?.ForwardUnits);
        AddAvatars(playerDeck.reserve_units, isPlayer: true, FieldType.Reserve, extra?.Attack?.ReserveUnits);
        AddAvatars(enemyDeck.forward_units, isPlayer: false, FieldType.Forward, extra?.Defense?.ForwardUnits);
        AddAvatars(enemyDeck.reserve_units, isPlayer: false, FieldType.Reserve, extra?.Defense?.ReserveUnits);
    }

    /// <param name="carriedOver">What earlier fights of the guild war have left these units.</param>
    void AddAvatars(BattleUnitInfo[] units, bool isPlayer, FieldType fieldType, IReadOnlyList<GvgUnit>? carriedOver)
    {
        foreach (var (order, unit) in units.Index())
        {
            var avatar = new Avatar(BattleResult.GameMode, unit, isPlayer, fieldType, order);
            var (hp, sp) = carriedOver?.ElementAtOrDefault(order) is { } before ? (before.BeforeHp, before.BeforeSp)
                : BattleResult.IsBattleForEncoreEvent() ? (unit.hp_at_start, unit.sp_at_start)
                : (unit.max_hp, unit.max_sp);
            avatar.SetCurrentHp(hp);
            avatar.SetCurrentSp(sp);
            avatars.Add(avatar);
        }
    }
}
