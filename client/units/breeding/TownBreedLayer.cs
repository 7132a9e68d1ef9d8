/*
 * Runs the breeding screen of one base unit. When first shown, it either takes up a breeding that
 * is still open or asks the server for the terms of a new one. Partner, fragments and talent item
 * are chosen in other views; each hands its choice back through the properties that
 * OnLayerResumeFrom reads and keeps in fields. Refresh then redraws the whole screen from those
 * fields and topResponse, and returns at once while there is no response, so state has to be
 * stored before it is called.
 */
using Korvane.Common;
using Korvane.Common.Shop;
using Korvane.Town.Member;
using Korvane.Town.Member.Training;

namespace Korvane.Town.Breed;

/// <summary>Where a Duet is put together: the lead, a partner, perhaps stubs and a Flair Drop, and the price.</summary>
public sealed partial class TownBreedLayer : ViewLayer<TownBreedProperties>
{
    public CommonUniqueDialog dialog = null!;
    public BreedPerformer basePerformer = null!;
    public TrainingProgress progress = null!;
    public BreedPartnerPanel partnerPanel = null!;
    public List<Node> statusUpMarks = [];
    [Below] public List<BreedFragmentSlot> fragmentSlots = [];
    public Node maxBonusTag = null!;
    public BreedTalentTypeItemSlot talentTypeItemSlot = null!;
    public Price price = null!;
    public BreedAdvertisementButtons advertisementButtons = null!;

    UnitPlayerSubUnit basePlayerUnit = null!;
    UnitPlayerSubUnit? partnerPlayerUnit;
    UnitBreedTopResponse? topResponse;
    /// <summary>
    /// Derived by Refresh from the base unit's rarity and the server's maximum, so it stays 0 until
    /// the first response is drawn.
    /// </summary>
    int requiredTrainingValue;
    /// <summary>
    /// One id for each filled slot, in slot order; an id occurs twice if its kind fills two slots.
    /// </summary>
    int[] selectedFragmentSubUnitIds = [];
    int selectedTalentTypeBonusItemId;

    /// <summary>
    /// Worked out anew on each read, so it follows the unit's BreedLevel; basePlayerUnit has to be
    /// set by then.
    /// </summary>
    int BreedCost => BreedCostModel.CostAt(basePlayerUnit.BreedLevel);

    public void OpenSkillList() =>
        ViewDirector.Push("TownBreedSkillList",
            new TownBreedSkillListProperties { BaseUnit = basePlayerUnit, PartnerUnit = partnerPlayerUnit });

    public void SelectPartner() =>
        ViewDirector.Push("TownBreedPartnerSelect", new BreedPartnerSelectProperties { BasePlayerSubUnitId = basePlayerUnit.id });

    public void SelectFragments()
    {
        var selection = new BreedFragmentSelectProperties { SelectedSubUnitIds = selectedFragmentSubUnitIds };
        // Fragments can be chosen only while the response enables the crystal bonus. Otherwise
        // Refresh draws the slots locked, and a click is answered with a toast.
        if (topResponse!.is_enable_crystal_bonus)
            ViewDirector.Push("TownBreedFragmentSelect", selection);
        else
            this.ShowLocalizedToast("TownBreedLayer-FragmentMaxBonusToast");
    }

    public void SelectTalentTypeItem() => ViewDirector.Push("TownBreedTalentTypeItemSelect", new BreedTalentTypeItemSelectProperties
    {
        BaseUnitTalentType = basePlayerUnit.character.TalentType, SelectItemId = selectedTalentTypeBonusItemId,
    });

    public void ExplainEnhancement() => Explain("TownBreedLayer-01", "TownBreedLayerEnhanceInfo");

    public void ExplainFragments() => Explain("TownBreedLayerPieceBonusTitle", "TownBreedLayerPieceBonusMessage");

    protected override void InitializeOnce()
    {
        advertisementButtons.breedButton.OnClickUp.AddListener(OnClickBreed);
        advertisementButtons.advertisementButton.OnClickUp.AddListener(OnClickAdvertisement);
        partnerPanel.recoverButton.OnClickUp.AddListener(OnClickRecover);
        dialog.OnClosed.AddListener(() => CloseView());
    }

    protected override void OnLayerAppearOnce()
    {
        // An open breeding comes before the lookup of a unit. This branch sets neither
        // basePlayerUnit nor topResponse, and the missing response keeps Refresh from reading the
        // unset unit.
        if (EntityRepository.Get<PlayerBreedEntity>().IsBreeding)
            this.SendFirst(new UnitBreedContinueRequest(), ResumeOpenBreeding);
        else if (EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(Properties.BasePlayerSubUnitId) is { } unit)
        {
            basePlayerUnit = unit;
            this.SendFirst(new UnitBreedTopRequest { base_player_sub_unit_id = unit.id }, response =>
            {
                // Stored before Refresh, which would otherwise return without drawing. The dialog
                // opens only now, so it is not opened without its terms.
                topResponse = response;
                dialog.Open();
                Refresh();
            });
        }
        else
            CloseViewWhenOnTop();
    }

    /// <summary>
    /// On a return to the layer this also brings back the wallet bar that OnLayerDisappear switched
    /// off, since ShowCost publishes it again.
    /// </summary>
    protected override void OnLayerAppear() => Refresh();

    protected override void OnLayerDisappear() => Broker.Default.Publish(new ActiveWalletBar(IsActive: false));

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        switch (properties)
        {
            // An id of 0 matches no case, so the partner chosen before stays.
            case PopBreedPartnerSelectProperties { SelectedPlayerSubUnitId: not 0 } partner:
                partnerPlayerUnit = EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(partner.SelectedPlayerSubUnitId);
                break;
            // An empty array is an answer too and clears the slots. A picker closed without an
            // answer passes null, matches nothing and leaves the old choice.
            case PopBreedFragmentSelectProperties fragments:
                selectedFragmentSubUnitIds = fragments.SelectedSubUnitIds;
                break;
            case PopBreedTalentTypeItemSelectProperties item:
                selectedTalentTypeBonusItemId = item.SelectItemId;
                break;
            case PopTownMemberTrainingDialogProperties { CurrentTrainingValue: not 0 } training:
                // Only the local copy of the response is changed, so the progress bar shows the
                // new training value without another request for the terms.
                topResponse?.current_training_value = training.CurrentTrainingValue;
                break;
            case PopCommonCoinConfirmDialogProperties { IsOk: true }:
                RequestRecovery();
                break;
            case PopBreedConfirmDialogProperties { IsOk: true } confirmation:
                this.Send(MakePreparation(confirmation.ConsumeItemEntities, isFreePlay: false), OpenEffect);
                break;
        }
        // Runs whichever case matched, or none, because the view returned from may have changed
        // what the player holds.
        Refresh();
    }

    static void Explain(string titleKey, string messageKey) => ViewDirector.Push("CommonDialog", new CommonDialogProperties
    {
        Title = LocalizationText.Get(titleKey),
        Message = LocalizationText.Get(messageKey),
        MessageAlignment = TextAnchor.MiddleLeft,
        Icon = "duetSheet",
        BackButton = LocalizationText.Get("dialog_button_close"),
    });

    // Only one can be open at a time, so the one that was left comes first.
    void ResumeOpenBreeding(UnitBreedContinueResponse response)
    {
        // When the response yields no skill choice there is nothing to resume, and the view
        // closes.
        if (TownBreedSkillSelectProperties.Of(response) is { } choice)
            ViewDirector.Replace(TownBreedSkillSelectProperties.ViewName, choice);
        else
            CloseView();
    }

    void Refresh()
    {
        if (topResponse is not { } top)
            return;
        basePerformer.Setup(basePlayerUnit);
        // The requirement depends on rarity; a unit without an avatar is reckoned with rarity 0.
        requiredTrainingValue = TrainingRules.RequiredForBreeding(basePlayerUnit.SubUnitAvatar?.Rarity ?? 0, top.max_training_value);
        progress.Setup(top.current_training_value, top.max_training_value, requiredTrainingValue);
        partnerPanel.Setup(partnerPlayerUnit);
        ShowStatusUp(top);
        // Slots beyond the chosen ids get 0, which empties them: with two ids and three slots, the
        // third is drawn empty.
        foreach (var (index, slot) in fragmentSlots.Index())
            slot.Setup(selectedFragmentSubUnitIds.ElementAtOrDefault(index), isLocked: !top.is_enable_crystal_bonus);
        maxBonusTag.SetActive(!top.is_enable_crystal_bonus);
        talentTypeItemSlot.Setup(selectedTalentTypeBonusItemId, basePlayerUnit.character.TalentType);
        ShowCost();
        advertisementButtons.Setup(top.freeplay_executed_count_with_advertisement);
        // A null key means that nothing stands in the way, so the button gets its enabled colour;
        // the same holds for the advertisement button.
        advertisementButtons.breedButton.SetColor(ErrorBreedKey is null);
        advertisementButtons.advertisementButton.SetColor(ErrorAdvertisementKey is null);
    }

    void ShowStatusUp(UnitBreedTopResponse top)
    {
        var step = 0;
        if (partnerPlayerUnit is not null)
        {
            // Rates are matched by the partner's id, and a partner that the response does not list
            // counts as rate 0.
            var rate = top.breed_value_duplication_rates.FirstOrDefault(entry => entry.psid == partnerPlayerUnit.id)?.rate ?? 0;
            // Takes the row with the highest threshold that the rate reaches. With thresholds 0,
            // 30 and 60, a rate of 45 picks the row for 30. If no row qualifies, the fault is
            // reported and the step stays 0.
            var row = MasterDataManager.Current.BreedStatusUp.Where(row => row.DuplicationRate <= rate).MaxBy(row => row.DuplicationRate);
            step = (row ?? DataFault.Report<BreedStatusUpData>("step(0)のBreedStatusUpがありません"))?.Step ?? 0;
        }
        // A step of 2 lights the marks at index 0 and 1; without a partner the step is 0 and all
        // are off.
        foreach (var (index, mark) in statusUpMarks.Index())
            mark.SetState(States.On, index < step);
    }

    void ShowCost()
    {
        var costModel = new BreedCostModel(basePlayerUnit.character.unit_id, BreedCost);
        var wallet = costModel.ToWalletItems();
        // The pattern binds the last item of the wallet, whose type and id go with the price. An
        // empty wallet leaves the price as it was.
        if (wallet is [.., var first])
            price.Setup(BreedCost, first.ItemType, first.Id);
        price.SetPriceColor(costModel.IsShortage());
        Broker.Default.Publish(new ActiveWalletBar(IsActive: true, wallet));
    }
}
