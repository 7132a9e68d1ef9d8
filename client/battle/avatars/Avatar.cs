namespace Korvane.Town.Battle;

/// <summary>One unit of a battle as it stands now. The playback writes it; screens only read.</summary>
public sealed class Avatar
{
    const int UnknownThumbnailId = 201;

    readonly List<AvatarStatus> statusList = [];
    readonly IBattleUnit? battleUnit;

    /// <summary>A unit that the game data does not know is reported, and takes part as a nameless Stray.</summary>
    public Avatar(GameMode gameMode, BattleUnitInfo userInfo, bool isPlayer, Constants.FieldType fieldType, int order)
    {
        (UserInfo, IsPlayer, Order) = (userInfo, isPlayer, order);
        (DefaultFieldType, FieldType) = (fieldType, fieldType);
        (CurrentHp, CurrentSp) = (userInfo.max_hp, userInfo.max_sp);
        Array.ForEach(userInfo.state_entities, AddOpeningStatus);
        BonusStatusList = [.. MemoriaSkills(MemoriaSkillInfoType.avatar)
            .Select(skill => new AvatarBonusStatus(skill.memoria_skill_id, skill.value))];
        LinkSkillStatusList = [.. MemoriaSkills(MemoriaSkillInfoType.link_skill)
            .Select(skill => new AvatarLinkSkillStatus(skill.memoria_skill_id, skill.value))];
        BattleSkills = [.. userInfo.battle_skills.OrderBy(skill => IsNpc ? NpcSkillOrder(gameMode, skill.battle_skill_id) : 0)];

        battleUnit = userInfo.BattleUnitIn(gameMode);
        var subUnit = Tables.SubUnit.FirstOrDefault(battleUnit is { Id: not 0 } ? battleUnit.Id : ThumbnailId);
        (SubUnitId, SkeletonId) = (subUnit?.Id ?? 0, subUnit?.SkeletonId ?? "");
        ThumbnailModel = new() { UnitId = ThumbnailId, WeaponType = WeaponType, ElementType = ElementType };
        SkinId = isPlayer && subUnit is not null ? ComponentLocator.Get<AvatarSkinSettings>().ChosenSkinId(SubUnitId) : "";
    }

    /// <summary>How far the song has come that a unit sings after it fell.</summary>
    public enum DeadSkillEffectType { None, Wait, Play }

    public BattleUnitInfo UserInfo { get; }
    public bool IsPlayer { get; }
    public Constants.FieldType DefaultFieldType { get; }
    public Constants.FieldType FieldType { get; private set; }
    public int Order { get; private set; }
    public int MotionPositionIndex { get; private set; }
    public long CurrentHp { get; private set; }
    public int CurrentSp { get; private set; }
    public bool IsUsingSkill { get; private set; }
    public bool HasDeadUnitSkill { get; private set; }
    public DeadSkillEffectType CurrentDeadSkillEffectType { get; private set; }

    /// <summary>Also those that have run out; see <see cref="AvatarStatusBase.IsValid"/>.</summary>
    public IReadOnlyList<AvatarStatus> StatusList => statusList;

    public IReadOnlyList<AvatarBonusStatus> BonusStatusList { get; }
    public IReadOnlyList<AvatarLinkSkillStatus> LinkSkillStatusList { get; }

    /// <summary>In the order in which it sings them.</summary>
    public BattleSkillUnitBattleSkill[] BattleSkills { get; }

    /// <summary>The performer whose look it has; 0 for a Stray.</summary>
    public int SubUnitId { get; }

    public string SkeletonId { get; }
    public AvatarThumbnailModel ThumbnailModel { get; }

    public bool IsEnabledSkinMode => SkinId != "";
    public string Uuid => UserInfo.uuid;
    public int Level => UserInfo.unit_level;
    public bool IsAlive => CurrentHp > 0;

    /// <summary>The fallen have nothing to show, but for a last song.</summary>
    public bool CanBeLookedUp => IsAlive || HasDeadUnitSkill;

    public int ThumbnailId => battleUnit?.ThumbnailId ?? UnknownThumbnailId;
    public string Title => battleUnit?.Title ?? "";
    public string Name => battleUnit?.Name ?? LocalizationText.Get("battle.unknown");
    public AvatarRarity Rarity => battleUnit?.Rarity ?? AvatarRarity.n;
    public WeaponType WeaponType => battleUnit?.WeaponType ?? WeaponType.unique;
    public UnitElementType ElementType => battleUnit?.ElementType ?? UnitElementType.none;
    public float HpShare => UserInfo.max_hp > 0 ? CurrentHp / (float)UserInfo.max_hp : 0;
    public float SpShare => UserInfo.max_sp > 0 ? CurrentSp / (float)UserInfo.max_sp : 0;

    /// <summary>The figure that stands on the boards. A Stray is no performer, and has its figure under its picture's number.</summary>
    public string FigureId => SubUnitId == 0 ? $"{ThumbnailId}"
        : IsEnabledSkinMode && SkeletonId != "" ? $"{SkeletonId}_{SkinId}"
        : SkeletonId;

    public string ThumbnailPath => IsEnabledSkinMode
        ? ResourcePaths.Format(PathType.AvatarThumbnailSkin, ThumbnailId, SkinId)
        : ResourcePaths.Format(PathType.AvatarThumbnail, ThumbnailId);

    static MasterDataManager Tables => MasterDataManager.Current;
    string SkinId { get; }
    bool IsNpc => UserInfo.unit_type == (int)BattleUnitType.npc_unit;

    public void SetFieldType(Constants.FieldType fieldType) => FieldType = fieldType;
    public void SetOrder(int order) => Order = order;
    public void SetMotionPositionIndex(int index) => MotionPositionIndex = index;
    public void SetCurrentHp(long hp) => CurrentHp = hp;
    public void SetCurrentSp(int sp) => CurrentSp = sp;
    public void SetUsingSkill(bool isUsingSkill) => IsUsingSkill = isUsingSkill;
    public void SetDeadUnitSkill() => HasDeadUnitSkill = true;
    public void UpdateDeadUnitsSkill(DeadSkillEffectType type) => CurrentDeadSkillEffectType = type;

    /// <summary>Adds the state with that uuid, or brings it up to date.</summary>
    public void SetStatus(
        int uuid, int remainingActionCount, bool isInfinite, BattleUnitStateEntityData? unitStateEntity, BattleUnitStateData unitState)
    {
        var status = statusList.FirstWith(static known => known.Uuid, uuid);
        if (status is null)
            statusList.Add(status = new(uuid));
        status.Setup(remainingActionCount, isInfinite, unitStateEntity, unitState);
    }

    /// <summary>The face that replaces an opponent's own; empty if there is none.</summary>
    public string OverridePathIn(IReadOnlyDictionary<int, string>? overrides) =>
        IsPlayer ? "" : overrides?.GetValueOrDefault(ThumbnailId) ?? "";

    static int NpcSkillOrder(GameMode gameMode, long skillId) => gameMode switch
    {
        GameMode.raid => Tables.RaidNpcSkill.FirstWith(static row => (long)row.BattleSkillId, skillId)?.Position,
        GameMode.multi_pvp => Tables.MultiPvpNpcSkill.FirstWith(static row => row.BattleSkillId, skillId)?.Position,
        _ => Tables.NpcUnitSkill.FirstWith(static row => row.BattleSkillId, skillId)?.ExecuteOrder,
    } ?? 0;

    IEnumerable<BattleEffectiveMemoriaSkill> MemoriaSkills(MemoriaSkillInfoType type) =>
        UserInfo.effective_memoria_skills.Where(skill => skill.type == (int)type);

    void AddOpeningStatus(BattleStateEntity state)
    {
        if (Tables.BattleUnitStateEntity.FirstOrDefaultWithErrorLog(state.state_entity_id) is { } entity
            && Tables.BattleUnitState.FirstOrDefaultWithErrorLog(entity.StateId) is { } row)
            SetStatus(state.uuid, state.effective_number, state.is_infinite, entity, row);
    }
}
