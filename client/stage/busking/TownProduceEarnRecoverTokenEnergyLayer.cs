/*
 * Leads from a list of units that can be given up, through a preview and a confirmation dialog, to
 * the request that refills the base unit. Choose switches between list and preview, and a null
 * selectedConsumeUnitModel means the list. The dialog's yes returns through OnLayerResumeFrom to
 * RequestRecovery, which may run a second time with is_confirmed set. Success replaces this layer
 * with the result view.
 */
using Korvane.Town.Member;

namespace Korvane.Town.ProduceEarn;

/// <summary>Refills a unit's token energy by giving up another unit. It holds "confirming" once that one is chosen.</summary>
public sealed class TownProduceEarnRecoverTokenEnergyLayer : ViewLayer<TownProduceEarnRecoverTokenEnergyProperties>
{
    public CommonPushButton closeButton = null!;
    public CommonPushButton confirmationDecisionButton = null!;
    public AvatarLargeMask avatarLarge = null!;
    public Text nameText = null!;
    public TokenEnergy tokenEnergy = null!;
    public EarnUnitList consumeUnitList = null!;
    public RecoverConsumeUnitCell chosenUnit = null!;
    public TokenEnergyGauge previewGauge = null!;
    public Text explainText = null!;

    /// <summary>
    /// ShowResult reads the energy before the refill from here, so it must not be rebuilt from the
    /// recovered unit.
    /// </summary>
    ProduceEarnUnitModel baseUnitModel = null!;
    ProduceEarnUnitModel? selectedConsumeUnitModel;

    protected override void OnLayerAppearOnce()
    {
        var earnUnit = Properties.EarnUnit!;
        baseUnitModel = new(earnUnit);
        avatarLarge.Setup(baseUnitModel.SubUnitId);
        nameText.Set(baseUnitModel.Name);
        tokenEnergy.Setup(earnUnit);
        closeButton.OnClickUp.AddListener(OnClickBack);
        // The model is read at the press, not when the listener is added, so the dialog gets the
        // current choice.
        confirmationDecisionButton.OnClickUp.AddListener(() => ViewDirector.Push(
            "TownProduceEarnRecoverTokenEnergyConfirmDialog",
            new ProduceEarnRecoverTokenEnergyConfirmDialogProperties
            {
                AvatarThumbnailModel = selectedConsumeUnitModel?.AvatarThumbnailModel,
            }));
        TownBroker.Current.Subscribe<ClickRecoverConsumeUnitCellMessage>(message => Choose(message.EarnUnitModel)).AddTo(this);

        consumeUnitList.scroll.Fill<RecoverConsumeUnitCell>(cell => cell.Setup(consumeUnitList[cell.Index]));
        // The base unit cannot feed itself, and a unit with no energy would be given up for
        // nothing, so both are left out.
        consumeUnitList.Setup("TownProduceEarnRecoverTokenEnergy", EntityRepository.Get<PlayerProduceEarnEntity>().SubUnits
            .Where(unit => unit.id != earnUnit.id && unit.token_energy > 0).Select(unit => new ProduceEarnUnitModel(unit)));
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is PopProduceEarnRecoverTokenEnergyConfirmDialogProperties { IsOk: true })
            RequestRecovery(isConfirmed: false);
    }

    void OnClickBack()
    {
        // The first press takes back the choice and returns to the list; the next one closes the
        // view.
        if (selectedConsumeUnitModel is null)
            CloseView();
        else
            Choose(null);
    }

    void Choose(ProduceEarnUnitModel? model)
    {
        selectedConsumeUnitModel = model;
        Node.SetState("confirming", model is not null);
        if (model is null)
            return;
        var limit = CommonSettingType.token_energy_limit.ToValue();
        chosenUnit.Setup(model);
        explainText.Set(limit);
        // The preview is capped as the limit demands: with a limit of 200, 150 and 80 show 200,
        // not 230, while 60 and 80 show 140.
        previewGauge.Setup(Math.Min(limit, baseUnitModel.TokenEnergy + model.TokenEnergy));
    }

    void RequestRecovery(bool isConfirmed)
    {
        // Needs a chosen unit. The retry builds its request anew from the same two fields, so the
        // choice has to stay in place until the answer is in.
        var request = new EarnProduceRecoverTokenEnergyRequest
        {
            base_player_sub_unit_id = baseUnitModel.PlayerSubUnitId,
            consumed_player_sub_unit_id = selectedConsumeUnitModel!.PlayerSubUnitId,
            is_confirmed = isConfirmed,
        };
        this.Send(
            request,
            response => RoutineRunner.Run(ShowResult(response.player_earn_produce_sub_unit), this),
            error => this.ErrorHandleForUnitInDeck(error.NameType, () => RequestRecovery(isConfirmed: true)));
    }

    // The answer may come while the last question is still closing.
    IEnumerator ShowResult(UnitPlayerEarnProduceSubUnit recovered)
    {
        yield return Wait.Until(() => View is { IsTopView: true } && ViewDirector.IsIdle);
        // The amount after the refill is taken from the server's unit, not from the preview's own
        // sum.
        ViewDirector.Replace("TownProduceEarnRecoverTokenEnergyResult", new TownProduceEarnRecoverTokenEnergyResultProperties
        {
            SubUnitId = baseUnitModel.SubUnitId, BeforeTokenEnergy = baseUnitModel.TokenEnergy, AfterTokenEnergy = recovered.token_energy,
        });
    }
}
