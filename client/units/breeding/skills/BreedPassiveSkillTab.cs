/*
 * Shows the passive side of a breeding from a single BreedPassiveSkillLearnableModel, built by the
 * first SetupOnce and then kept. That call fills the upgrade and learnable lists and the
 * probability. Afterwards a click on a thumbnail runs ShowOwn, which changes only the own list and
 * which thumbnail is selected.
 */
namespace Korvane.Town.Breed;

/// <summary>The passive skills that the base or the partner has, beside those that may rise or be learned.</summary>
public sealed class BreedPassiveSkillTab : Component
{
    public AvatarThumbnail baseThumbnail = null!;
    public AvatarThumbnail partnerThumbnail = null!;
    public Node emptyPartner = null!;
    public BreedPassiveSkillList ownList = null!;
    public BreedPassiveSkillList upgradeList = null!;
    public BreedPassiveSkillList learnableList = null!;
    public Text probabilityText = null!;

    UnitPlayerSubUnit baseUnit = null!;
    UnitPlayerSubUnit? partnerUnit;
    BreedPassiveSkillLearnableModel? model;

    public void SetupOnce(UnitPlayerSubUnit lead, UnitPlayerSubUnit? partner)
    {
        // The model doubles as the mark of a finished setup. Without this check a second call
        // would subscribe to the broker again.
        if (model is not null)
            return;
        (baseUnit, partnerUnit, model) = (lead, partner, new(lead.character, partner?.character));
        var partnerId = partner?.character.unit_id ?? 0;
        upgradeList.Node.SetActive(model.UpgradeSkills is [_, ..]);
        upgradeList.Setup(model.UpgradeSkills, SkillChangeType.Upgrade, _ => partnerId);
        // A skill that the base could draw by itself is credited to the base, even if the
        // partner's line leads to it too.
        learnableList.Setup(model.LearnableSkills, SkillChangeType.Learning,
            skill => model.BaseLearnableSkills.Contains(skill) ? lead.character.unit_id : partnerId);
        var chance = BreedPassiveSkillUtility.CalculateAcquireProbability(lead.GetPassiveSkillAcquiredNumberByBreed());
        probabilityText.Set(model.LearnableSkills is [] ? 0 : chance);
        partnerThumbnail.Node.SetActive(partner is not null);
        emptyPartner.SetActive(partner is null);
        ShowOwn(isBase: true);
        // Clicks are ignored while the tab is hidden. Any id but the lead's selects the partner's
        // list.
        Broker.Default.Subscribe<AvatarThumbnailClickMessage>(message =>
        {
            if (IsActiveAndEnabled)
                ShowOwn(isBase: message.PlayerSubUnitId == lead.id);
        }).AddTo(this);
    }

    void ShowOwn(bool isBase)
    {
        baseThumbnail.Setup(new AvatarThumbnailModel(baseUnit) { SelectInfo = new(isEnable: isBase) });
        if (partnerUnit is not null)
            partnerThumbnail.Setup(new AvatarThumbnailModel(partnerUnit) { SelectInfo = new(isEnable: !isBase) });
        // A source of 0 hides the source thumbnail in each row.
        ownList.Setup(isBase ? model!.BasePassiveSkills : model!.PartnerSkills, SkillChangeType.Same, _ => 0);
    }
}
