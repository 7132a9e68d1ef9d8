/*
 * Fills a screen of one unit's figures, from total power down to resistances. The unit comes from
 * the screen's properties: either a unit handed over whole or an id that is looked up in the
 * player's own units. Buttons and the starting tab are set in the one-time hook, while
 * OnLayerAppear does the filling and passes the unit's parameter blocks to three helpers. Those
 * pair values with rows by position, so the order of the row lists matters as much as the code.
 */
using Korvane.Town.Member.Top;

namespace Korvane.Town.Member;

/// <summary>Every figure of one unit, the player's or anybody's.</summary>
public sealed class TownMemberStatusDetailLayer : ViewLayer<TownMemberStatusDetailProperties>
{
    public UnitPoster poster = null!;
    public Text totalPowerText = null!;
    public Text levelText = null!;
    public Node propsBlock = null!;
    public MemberEquipments equipments = null!;
    public TabPages tabPages = null!;

    /// <summary>These three are filled in the order in which this class lists their values.</summary>
    [Below] public List<CommonStatus> baseStatuses = [];
    [Below] public List<CommonBattleParameter> battleParameters = [];
    public List<CommonParameter> specialParameters = [];

    [Below] public List<ResistanceListItem> resistances = [];
    public Text limitsText = null!;
    public CommonPushButton rankBonusButton = null!;
    public CommonPushButton closeButton = null!;

    /// <summary>
    /// The handed-over unit wins over the id. The lookup runs again at each read, and the result is
    /// null when there is neither a handed-over unit nor an owned one with that id.
    /// </summary>
    UnitPlayerSubUnit? Unit =>
        Properties.OtherPlayerSubUnit ?? EntityRepository.Get<PlayerUnitEntity>().GetSubUnitOrNull(Properties.PlayerSubUnitId);

    protected override void OnLayerAppearOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        rankBonusButton.OnClickUp.AddListener(OnClickCharacterRankBonus);
        tabPages.Select((int)Properties.TabType);
    }

    protected override void OnLayerAppear()
    {
        // Without a unit or its avatar nothing below runs, so the parts keep whatever they showed
        // before.
        if (Unit is not { SubUnitAvatar: { } avatar } unit)
            return;
        poster.Setup(avatar);
        totalPowerText.Set(unit.character.total_battle_point);
        levelText.Set(unit.character.unit_level);
        // The unit's id is looked up among the player's own units and the result compared with the
        // unit on show. A matching id is not enough, so a handed-over unit that differs from the
        // owned one hides the block.
        propsBlock.SetActive(unit == EntityRepository.Get<PlayerUnitEntity>().GetSubUnitOrNull(unit.id));
        if (propsBlock.ActiveSelf)
            equipments.Setup(MemberTopAvatarIconModel.Alone(unit).Equipments, disableBadge: true);
        // GrowthRate is a fraction and is shown as a percentage: 0.25 becomes 25.
        limitsText.Format(avatar.RaritySetting?.MaxBreakthroughCount, avatar.GrowthRate * 100);
        SetBaseParameters(unit.character.UnitType, unit.BaseParameter, unit.BaseBattleParameter);
        SetBattleParameters(unit.BattleParameter, unit.BattleParameterUpRate, unit.BattleParameterPercentage);
        SetSpecialParameter(unit.SpecialParameter);
        resistances.ForEach(row => row.Setup(unit.SpecialParameter.state_resistance_percentage));
    }

    /// <summary>
    /// Each row takes one of the four main values and the two figures listed beside it. Rows are
    /// reached by index, so the list needs at least four entries or this throws.
    /// </summary>
    void SetBaseParameters(UnitType unitType, UnitBaseParameter four, UnitBaseBattleParameter derived)
    {
        baseStatuses[0].Setup(unitType, derived, four.strength, [derived.physical_defense, derived.accuracy]);
        baseStatuses[1].Setup(unitType, derived, four.agility, [derived.critical, derived.evasion]);
        baseStatuses[2].Setup(unitType, derived, four.intelligence, [derived.spiritual_defense, derived.sp_recovery]);
        baseStatuses[3].Setup(unitType, derived, four.vitality, [derived.max_hp, derived.patience]);
    }

    /// <summary>
    /// The first four lines have no percentage. Null marks that, which keeps it apart from a real
    /// percentage of zero.
    /// </summary>
    void SetBattleParameters(UnitBattleParameter value, UnitBattleParameterUpRate up, UnitBattleParameterPercentage share)
    {
        (int Value, float UpRate, float? Percentage)[] lines =
        [
            (value.max_hp, up.max_hp, null),
            (value.max_sp, up.max_sp, null),
            (value.min_attack, up.min_attack, null),
            (value.max_attack, up.max_attack, null),
            (value.defense, up.defense, share.defense),
            (value.physical_defense, up.physical_defense, share.physical_defense),
            (value.spiritual_defense, up.spiritual_defense, share.spiritual_defense),
            (value.penetration_defense, up.penetration_defense, share.penetration_defense),
            (value.penetration_physical_defense, up.penetration_physical_defense, share.penetration_physical_defense),
            (value.penetration_spiritual_defense, up.penetration_spiritual_defense, share.penetration_spiritual_defense),
            (value.accuracy, up.accuracy, share.accuracy),
            (value.evasion, up.evasion, share.evasion),
            (value.critical, up.critical, share.critical),
            (value.patience, up.patience, share.patience),
        ];
        // Zip stops at the shorter side: a surplus row is left untouched and a surplus value is
        // dropped without an error. An UpRate of 0.15 is passed as 15, whereas the percentage goes
        // through unscaled.
        foreach (var (row, line) in battleParameters.Zip(lines))
            row.Setup(line.Value, line.UpRate * 100, line.Percentage ?? 0, isPercentageActive: line.Percentage is not null);
    }

    void SetSpecialParameter(UnitSpecialParameter special)
    {
        float[] values =
        [
            special.absorption_hp_percentage, special.reflection_percentage, special.reflection_resistance_percentage,
            special.critical_damage_percentage, special.critical_damage_resistance_percentage, special.hp_recovery_percentage,
            special.sp_recovery,
        ];
        // Rows are matched by position here too, so a new value must be inserted at the same place
        // in both lists.
        foreach (var (row, value) in specialParameters.Zip(values))
            row.Setup(value);
    }

    void OnClickCharacterRankBonus()
    {
        if (Unit is { } unit)
            UnitUtility.PushRankBonus([unit.character.unit_id], Properties.OtherPlayerCharacterRanks);
    }
}
