/*
 * Sends the gacha requests, for details and for draws, and turns their answers into models.
 * RequestGachaDetail picks the request by gacha type. GachaExecute picks the draw by the type of
 * the selected detail model; an advertisement draw may first play a video. Successful draws end in
 * OnEndExecuteRequest, which carries the player's choices over to the new model, updates the
 * caches and hands the result to OnGachaExecuted. Failures are told by a toast, and those of an
 * ordinary draw may also make the screen load afresh.
 */
namespace Korvane.Town.Gacha;

public abstract partial class TownGachaLayerBase<T>
{
    /// <summary>
    /// Used both when the server reports a reset and when the client notices it after the player
    /// has confirmed.
    /// </summary>
    const string RefilledAndCanceledKey = "TownGachaLayer-SharedBoxNextResetAtOverAndCanceledMessage";

    /// <summary>Asks for the details of a menu. A kind of gacha that this client doesn't know has none.</summary>
    protected void RequestGachaDetail(
        GachaType gachaType, int menuId, Action<DetailModelBase[]> onDetails, Action<ErrorData> onError, Action? onGivenUp = null)
    {
        switch (gachaType)
        {
            case GachaType.switching_gacha:
                Ask(new GachaSwitchingGachaDetailRequest { menu_group_id = menuId },
                    response => response.gacha_list.Select(detail => new SwitchingGachaDetailModel(detail)));
                break;
            case GachaType.stepup_gacha:
                Ask(new GachaStepupGachaDetailRequest { menu_group_id = menuId },
                    response => response.gacha_list.Select(detail => new StepupGachaDetailModel(detail)));
                break;
            case GachaType.rankup_gacha:
                Ask(new GachaRankupGachaDetailRequest { menu_group_id = menuId },
                    response => response.gacha_list.Select(detail => new RankupGachaDetailModel(detail)));
                break;
            case GachaType.duplication_gacha:
                Ask(new GachaDuplicationGachaDetailRequest { menu_group_id = menuId },
                    response => response.gacha_list.Select(detail => new DuplicationGachaDetailModel(detail)));
                break;
            case GachaType.shared_box_gacha:
                Ask(new GachaSharedBoxGachaDetailRequest { menu_group_id = menuId },
                    response => response.gacha_list.Select(detail => new SharedBoxGachaDetailModel(detail)));
                break;
            default:
                // Calls back at once, before this method returns, so the caller must be ready for
                // an immediate empty answer.
                onDetails([]);
                break;
        }

        // One place for the sending, so that each case above names only its request and how one
        // entry becomes a model.
        void Ask<TRequest, TResponse>(IRequest<TRequest, TResponse> request, Func<TResponse, IEnumerable<DetailModelBase>> toModels)
            where TRequest : IRequest<TRequest, TResponse>
            where TResponse : class, IResponse<TRequest, TResponse>, new() =>
            this.Send(request, response => onDetails([.. toModels(response)]), onError, onGivenUp);
    }

    /// <summary>Says what has happened, and looks at the gacha afresh.</summary>
    protected void OnErrorResponse(ErrorData error)
    {
        // The toast comes first, then the subclass decides how to reload. Errors other than these
        // three do nothing more here.
        ShowErrorToast(error);
        if (error.NameType == ErrorNameType.KorvaneGachaOutOfTermError)
            OnOutOfTermError();
        else if (error.NameType is ErrorNameType.KorvaneGachaSharedBoxMaxError or ErrorNameType.KorvaneGachaSharedBoxResetError)
            OnSharedBoxesChanged();
    }

    /// <summary>For requests that looking afresh would only send again.</summary>
    protected void ShowErrorToast(ErrorData error)
    {
        var key = error.NameType switch
        {
            ErrorNameType.KorvaneGachaOutOfTermError => OutOfTermKey,
            ErrorNameType.KorvaneGachaSharedBoxMaxError => "TownGachaLayer-SharedBoxMaxErrorAndCanceledMessage",
            ErrorNameType.KorvaneGachaSharedBoxResetError => RefilledAndCanceledKey,
            _ => null,
        };
        // An error without a text of its own stays silent at this point.
        if (key is not null)
            this.ShowLocalizedToast(key);
    }

    void GachaExecute()
    {
        // The pattern also fails on null, so nothing is sent when no detail is selected or the
        // chosen payment is gone from it.
        if (SelectPaymentModel is not { UnitId: var unitId } payment)
            return;
        // Only a plain free draw skips the play. A free draw earned by an advertisement has both
        // flags true, which gives false, and is played in full.
        IsEffectAllSkip = payment is { IsFreePlay: true, IsAdvertisementReward: false };
        switch (SelectDetailModel)
        {
            // Must stand before the plain switching case, which would otherwise take advertisement
            // draws as well.
            case SwitchingGachaDetailModel detail when payment.IsAdvertisementReward:
                RoutineRunner.Run(DrawForAdvertisement(detail, payment), this);
                break;
            case SwitchingGachaDetailModel detail:
                Draw(detail.GetRequest(unitId),
                    response => new(new SwitchingGachaDetailModel(response.gacha_detail), response.result_info));
                break;
            case StepupGachaDetailModel detail:
                Draw(detail.GetRequest(unitId), response => new(new StepupGachaDetailModel(response.gacha_detail), response.result_info));
                break;
            case RankupGachaDetailModel detail:
                Draw(detail.GetRequest(unitId), response => new(new RankupGachaDetailModel(response.gacha_detail), response.result_info));
                break;
            case DuplicationGachaDetailModel detail:
                Draw(detail.GetRequest(unitId),
                    response => new(new DuplicationGachaDetailModel(response.gacha_detail), response.result_info));
                break;
            case SharedBoxGachaDetailModel detail:
                Draw(detail.GetRequest(unitId),
                    response => new(new SharedBoxGachaDetailModel(response.gacha_detail), response.result_info));
                break;
        }
    }

    void Draw<TRequest, TResponse>(IRequest<TRequest, TResponse> request, Func<TResponse, ResultModel> toResult)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new()
    {
        // Remembers the model as it was at the press. The selection may have changed by the time
        // the response arrives, and the pickup choice has to come from the one drawn.
        var drawn = SelectDetailModel!;
        SendDraw(request, response => OnEndExecuteRequest(drawn, toResult(response)), OnErrorResponse);
    }

    IEnumerator DrawForAdvertisement(SwitchingGachaDetailModel detail, PaymentModel payment)
    {
        var request = detail.GetRequestForAdvertisement(payment.UnitId);
        // Holders of the pass skip the video and send the same request as an ordinary draw.
        if (EntityRepository.Get<StageUpPassEntity>().IsEnableAdvertisementSkip)
        {
            Draw(request, ToResult);
            yield break;
        }

        // Both holds last until the routine ends, early exits included, so neither a notice nor
        // the next day's dialog breaks in on the video or the reward.
        using var quiet = this.SuppressStillNotice();
        using var sameDay = this.SuppressNextDay();
        var videos = ComponentLocator.Get<AdvertisementHandler>();
        AdvertisementResultStatus? status = null;
        videos.StartShowRewardedVideo(payment.AdvertisementRewardId, outcome => status = outcome);
        // Null means that the video has not reported yet.
        yield return Wait.While(() => status is null);
        // A video that didn't succeed gives no reward, and nothing is requested.
        if (status != AdvertisementResultStatus.Success)
            yield break;
        videos.RequestRewardReceive(request, response =>
        {
            // The layer may have been destroyed while the reward was on its way; the response is
            // then not shown.
            if (!IsDestroyed)
                OnEndExecuteRequest(detail, ToResult(response));
        }, ShowErrorToast);
        // Keeps the routine, and with it the two holds, alive until the reward has been dealt
        // with.
        yield return Wait.While(() => videos.IsReceivingReward);

        static ResultModel ToResult(GachaSwitchingGachaExecuteForAdvertisementResponse response) =>
            new(new SwitchingGachaDetailModel(response.gacha_detail), response.result_info);
    }

    void OnEndExecuteRequest(DetailModelBase drawn, ResultModel result)
    {
        // Kept with the result so that the next draw can tell whether it would be paid with the
        // same item; GoesUnasked makes that comparison.
        result.PaidWith = SelectPaymentModel?.GachaPaymentItemInfo;
        var pickups = result.DetailModel.PickUpListModel;
        // The result brings a new detail model, so the player's pickup is set on it again: by
        // lineup for switching gacha, by group and item for step-up gacha, and there only if one
        // was chosen.
        if (drawn is SwitchingGachaDetailModel)
            pickups.ChangePickupByLineupId(drawn.LineupId);
        else if (drawn is StepupGachaDetailModel { PickUpListModel.SelectPickUpModel: { } pickup })
            pickups.ChangeStepupPickupByLineupGroupId(drawn.LineupGroupId, pickup.ItemType, pickup.ItemId);
        // Saving comes after the pickup has been carried over, so that the stored lineup holds the
        // player's choice.
        if (drawn is SwitchingGachaDetailModel or StepupGachaDetailModel)
            ComponentLocator.Get<GachaSaveManager>().SaveLineup(Properties.MenuId, result.DetailModel);

        HideWallet();
        // The coupon choice moves to the new model before the drawn one is dropped from the cache.
        GachaCache.TakeOverCoupon(result.DetailModel);
        GachaCache.ForgetDrawn(Properties.MenuId, drawn);
        // Once a draw has gone through after the equipment level warning, OnClickGacha no longer
        // opens it for these properties. The flag is never set back here.
        Properties.IsCheckedConfirmation |= Properties.IsOpenedConfirmationDialog;
        // Comes last, so the subclass receives a result whose pickup, coupon and payment are
        // already in place.
        OnGachaExecuted(result);
    }
}
