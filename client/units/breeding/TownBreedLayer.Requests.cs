/*
 * Checks whether a breeding may start, and sends the free breeding and the gauge recovery. Each
 * breeding button passes its error key to Passes, which tells the player what is wrong and stops
 * the click. The paid button then opens the confirmation dialog, while the free one sends its
 * request directly or after a rewarded video and ends in OpenEffect. Recovery first asks through a
 * coin dialog, and RequestRecovery does the sending. All of them work on the layer's chosen base
 * unit, partner, fragments and bonus item.
 */
using Korvane.Common;
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

// What the buttons check, and what they send.
public sealed partial class TownBreedLayer
{
    /// <summary>
    /// A constant because Passes compares against it: this failure alone also opens the training
    /// dialog.
    /// </summary>
    const string TrainingToastKey = "TownBreedLayer-TrainingToast";
    const ItemType UseItemType = ItemType.hime;

    /// <summary>The text of the first check that fails; none if the Duet may be sung.</summary>
    string? ErrorBreedKey =>
        partnerPlayerUnit is null ? "TownBreedLayer-NotPartnerToast"
        : topResponse!.current_training_value < requiredTrainingValue ? TrainingToastKey
        : partnerPlayerUnit.BreedRecord is { IsMaxBredCount: true } ? "TownBreedLayer-BredCountToast"
        : null;

    /// <summary>
    /// The checks run in this order, and only the first failure is told. Off the main world the
    /// player reads about the world, even if the partner is missing too.
    /// </summary>
    string? ErrorAdvertisementKey =>
        !WorldSettings.IsMainWorld ? "TownBreedLayer-OnlyMainWorldToast"
        : !advertisementButtons.HasRemainingCount ? "TownBreedLayer-ResetAdvertisementExecuteCountToast"
        : ErrorBreedKey;

    /// <summary>
    /// 0 when the partner, its record or its cool-down row is missing.
    /// </summary>
    int RecoveryCost => partnerPlayerUnit?.BreedRecord?.BreedCoolDown?.RequiredGaugeRecoveryHimeQuantity ?? 0;

    /// <summary>
    /// True only for a null key. Otherwise it shows the toast and, for too little training, also
    /// opens the training of the base unit.
    /// </summary>
    bool Passes(string? errorKey)
    {
        if (errorKey is not null)
            this.ShowLocalizedToast(errorKey);
        if (errorKey == TrainingToastKey)
            ViewDirector.Push("TownMemberTrainingDialog", new TownMemberTrainingDialogProperties { PlayerSubUnitId = basePlayerUnit.id });
        return errorKey is null;
    }

    void OnClickBreed()
    {
        if (!Passes(ErrorBreedKey))
            return;
        // Only opens the question; nothing is paid here. The fragment flag is true from one
        // selected fragment on. The callback reads the layer's fields when it is pressed, not when
        // the dialog is pushed.
        ViewDirector.Push("TownBreedConfirmDialog", new BreedConfirmDialogProperties
        {
            IsCommentUnitFragmentUsed = selectedFragmentSubUnitIds is [_, ..],
            Quantity = BreedCost,
            SubUnitId = basePlayerUnit.character.unit_id,
            CenterButtonAction = () => ViewDirector.Push("TownBreedProbabilityDialog", new BreedProbabilityDialogProperties
            {
                BaseUnit = basePlayerUnit, PartnerUnit = partnerPlayerUnit, SelectTalentTypeBonusItemId = selectedTalentTypeBonusItemId,
            }),
        });
    }

    void OnClickAdvertisement()
    {
        if (!Passes(ErrorAdvertisementKey))
            return;
        // Built before any video starts, so the request carries the choices made at the click. The
        // price list is empty because a free breeding costs no items.
        var request = MakePreparation([], isFreePlay: true);
        // With the pass the same request goes straight to the server, and no reward row is needed.
        if (EntityRepository.Get<StageUpPassEntity>().IsEnableAdvertisementSkip)
        {
            this.Send(request, OpenEffect);
            return;
        }
        var rewards = MasterDataManager.Current.AdvertisementReward;
        // Without a row for this reward there is no id to show a video for, so the click ends
        // here.
        if (rewards.RequiredWith(row => row.AdvertisementRewardType, AdvertisementRewardType.breed_freeplay) is not { } reward)
            return;
        var videos = ComponentLocator.Get<AdvertisementHandler>();
        videos.StartShowRewardedVideo(reward.Id, status =>
        {
            Log.Info($"OnFinishRewardedVideo({status})");
            // Anything but success sends no request. The layer may have been closed during the
            // video, hence the second condition.
            if (status == AdvertisementResultStatus.Success && !IsDestroyed)
                videos.RequestRewardReceive(request, OpenEffect);
        });
    }

    void OnClickRecover()
    {
        // Matches only a partner with a record and at least one breeding in it; a missing partner
        // and a full gauge get the same toast.
        if (partnerPlayerUnit?.BreedRecord is not { BredCount: > 0 })
        {
            this.ShowLocalizedToast("TownBreedLayer-GaugeToast");
            return;
        }
        // Asks for the price and sends nothing; the request is made by RequestRecovery.
        ViewDirector.Push("CommonCoinConfirmDialog", new CommonCoinConfirmDialogProperties
        {
            TitleLocalization = "TownBreedLayer-RecoveryBradCountTitleMessage",
            ConfirmMessage = LocalizationText.Format("TownBreedLayer-RecoveryBradCountConfirmMessage", RecoveryCost),
            Quantity = RecoveryCost,
        });
    }

    /// <summary>
    /// Needs a partner. It sends the amount the client believes the player holds along with the
    /// price, and redraws the screen after the reply.
    /// </summary>
    void RequestRecovery() => this.Send(new UnitBreedFullRecoverBreededCountRequest
    {
        consume_item_info = new() { type = (int)UseItemType, quantity = RecoveryCost },
        current_item_info = new() { type = (int)UseItemType, quantity = UseItemType.ToPossession() },
        player_sub_unit_id = partnerPlayerUnit!.id,
    }, _ => Refresh());

    /// <summary>
    /// Call it only after ErrorBreedKey was null, which guarantees a partner. A bonus item id of 0
    /// becomes an empty list, and another id becomes one piece of that consumable.
    /// </summary>
    UnitBreedPreparationRequest MakePreparation(ItemEntity[] price, bool isFreePlay) => new()
    {
        base_sub_unit_id = basePlayerUnit.id,
        consumed_sub_unit_id = partnerPlayerUnit!.id,
        unit_crystal_sub_unit_ids = selectedFragmentSubUnitIds,
        consume_item_info_list = price,
        consume_support_item_list = selectedTalentTypeBonusItemId == 0
            ? []
            : [new() { type = (int)ItemType.consumable_item, id = selectedTalentTypeBonusItemId, quantity = 1 }],
        is_advertisement_freeplay = isFreePlay,
    };

    // A video's reward may come when the screen has gone. The Duet then waits for the next visit.
    void OpenEffect(UnitBreedPreparationResponse response)
    {
        if (IsDestroyed)
            return;
        // The two models start from the same character, and the second also takes in the response,
        // which lets the effect show before and after. The fragments come from the answered
        // request and not from the layer's current selection.
        ViewDirector.Push("TownBreedEffect", new TownBreedEffectProperties
        {
            BaseSubUnitId = basePlayerUnit.character.unit_id,
            PartnerSubUnitId = partnerPlayerUnit!.character.unit_id,
            BeforeMaxBaseParameter = response.before_max_base_parameter,
            AfterMaxBaseParameter = response.after_max_base_parameter,
            AfterMaxBaseParameterWithoutCrystalBonus = response.after_max_base_parameter_without_crystal_bonus,
            BeforeBreedUnitInfoModel = new(basePlayerUnit.character),
            AfterBreedUnitInfoModel = new(basePlayerUnit.character, response),
            SelectedFragmentSubUnitIds = response.Request.unit_crystal_sub_unit_ids,
        });
    }
}
