/*
 * Gathers the bonuses from skills, passes, link skills and genesis units into one list and shows
 * it in a grid under the totals. OnLayerAppearOnce connects the grid, and Refresh rebuilds the
 * list and then sets the row count to match. It runs on first appearance, on StartProduce and
 * after the return from another view. The methods named Of turn their different sources into the
 * same kind of cell parameter.
 */
namespace Korvane.Town.Produce;

/// <summary>Where the stage's bonuses come from, and where more could come from.</summary>
public sealed class TownProduceBonusDialogLayer : ViewLayer
{
    const StageUpPassBuffType ExpBuff = StageUpPassBuffType.produce_normal_stage_exp_up;

    public CommonUniqueDialog dialog = null!;
    public BonusTotals totals = null!;
    public InfiniteGridScroll scroll = null!;

    List<BonusCellParameter> bonusCellParameterList = [];

    static ProduceEntity Produce => EntityRepository.Get<ProduceEntity>();

    protected override void OnLayerAppearOnce()
    {
        Broker.Default.Subscribe<StartProduce>(_ => Refresh()).AddTo(this);
        // Reads the field at each fill, so cells see the new list that Refresh puts there.
        scroll.Fill<BonusCell>(cell => cell.Setup(bonusCellParameterList[cell.Index]));
        this.OpenUntilClosed(dialog);
        Refresh();
    }

    protected override void OnFinishResumeAnimationFrom(string? viewName, Properties? properties) => Refresh();

    static string ExpTitle(float percentage) => LocalizationText.Format("stage.bonus.exp", percentage);

    /// <summary>
    /// A skill that is not active stays in the list as locked. One that comes from a costume names
    /// the costume and its wearer.
    /// </summary>
    static BonusCellParameter OfSkill(PassiveSkillEffectivePassiveSkill skill)
    {
        var name = skill.PassiveSkillData?.Name;
        var description = skill.SubUnitAvatar is { } avatar
            ? LocalizationText.Format("stage.bonus.costume", name, avatar.Title, avatar.Name)
            : LocalizationText.Format("stage.bonus.knack", name);
        return new(BonusCell.BonusType.Skill, skill.id, ExpTitle(skill.TotalPercentage), !skill.is_active, null, description);
    }

    /// <summary>
    /// Passes that the player lacks are listed too, locked and without an end time, to show where
    /// more could come from.
    /// </summary>
    static BonusCellParameter OfPass(StageUpPassData pass)
    {
        var owned = EntityRepository.Get<StageUpPassEntity>().ActivePasses.FirstOrDefault(active => active.pass_id == pass.Id);
        var description = LocalizationText.Format("stage.bonus.pass", pass.Name);
        return new(BonusCell.BonusType.Pass, pass.Id, ExpTitle(pass.GetBuffValue(ExpBuff)), owned is null, owned?.ExpireAt, description);
    }

    /// <summary>
    /// The title is the skill's name, not a percentage; missing data leaves the text empty.
    /// </summary>
    static BonusCellParameter OfLinkSkill(LinkSkillLevelData level) => new(
        BonusCell.BonusType.LinkSkill, level.LinkSkillId, level.LinkSkill?.Name ?? "", IsLock: false, LimitTime: null,
        level.MemoriaSkill?.DescriptionLong ?? "");

    static BonusCellParameter OfGenesis() => new(
        BonusCell.BonusType.Genesis, 0, LocalizationText.Format("GenesisBonusCell-Title", Produce.GenesisBonusPercentage),
        IsLock: false, LimitTime: null, LocalizationText.Format("GenesisBonusCell-Description", Produce.GenesisUnitCount));

    void Refresh()
    {
        // The totals come from ProduceEntity and are not summed from the rows below.
        totals.Refresh();
        bonusCellParameterList =
        [
            .. Produce.EffectivePassiveSkills.Select(OfSkill),
            .. MasterDataManager.Current.StageUpPass.Where(pass => pass.Buffs.Any(buff => buff.BuffType == ExpBuff)).Select(OfPass),
            .. Produce.EffectiveLinkSkillModel.LinkSkillLevels.Select(OfLinkSkill),
        ];
        // Without genesis units the list ends with the link skills.
        if (Produce.GenesisUnitCount != 0)
            bonusCellParameterList.Add(OfGenesis());
        scroll.Setup(bonusCellParameterList.Count);
    }
}
