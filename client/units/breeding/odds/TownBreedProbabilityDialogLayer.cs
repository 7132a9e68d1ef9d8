/*
 * Builds its whole content once from the properties: both units on top, then one entry for each
 * possible new talent and one for each sub-equipment slot. The numbers come from a
 * BreedProbabilityModel made for this pair and bonus item. The dialog opens only after all entries
 * are set up.
 */
namespace Korvane.Town.Breed;

/// <summary>The odds of the talent, and of each sub-equipment slot, that the base unit has after the breeding.</summary>
public sealed class TownBreedProbabilityDialogLayer : ViewLayer<BreedProbabilityDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public BreedProbabilityUnitInformationParts baseUnit = null!;
    public BreedProbabilityUnitInformationParts partnerUnit = null!;
    [Prototype] public BreedProbabilityUnitTalentType talentType = null!;
    [Prototype] public BreedProbabilityEquipmentTypeSlot slot = null!;

    protected override void OnLayerAppearOnce()
    {
        // The odds depend on both units, so without a partner the view logs an error and closes
        // before anything is built.
        if (Properties.PartnerUnit is not { } partner)
        {
            Log.Error("There are no odds without a partner.");
            CloseViewWhenOnTop();
            return;
        }
        var own = Properties.BaseUnit.character;
        baseUnit.Setup(Properties.BaseUnit);
        partnerUnit.Setup(partner);
        var model = new BreedProbabilityModel(own, partner.character, Properties.SelectTalentTypeBonusItemId);

        var talents = new ComponentPool(talentType);
        // The base unit's own talent is left out, so the percentages shown need not add up to 100.
        foreach (var type in Enum.GetValues<UnitTalentType>().Except([own.TalentType]))
        {
            var probability = model.TalentTypeTable.ProbabilityOf(type);
            talents.Get<BreedProbabilityUnitTalentType>().Setup(type, probability, isBonus: type == model.BonusTalentType);
        }
        var slots = new ComponentPool(slot);
        // The model makes one table for each of the base unit's sub-equipment types, in the same
        // order, so the index fits both.
        foreach (var (index, type) in own.SubEquipmentTypes.Index())
            slots.Get<BreedProbabilityEquipmentTypeSlot>().Setup(index, model.EquipmentTypeTable[index], type, own.WeaponType);

        // The wallet bar is switched off here; the breeding screen publishes it again with its
        // next Refresh.
        this.OpenUntilClosed(dialog);
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
    }
}
