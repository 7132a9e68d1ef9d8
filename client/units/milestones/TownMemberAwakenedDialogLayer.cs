/*
 * Shows the price and the starting energy of an awakening and collects the answer. IsLiteAwaken
 * picks the cost, the energy value and the look. OnLayerAppear works out the shortage that Confirm
 * relies on, and closing the dialog hands the answer back through CloseWithWallet.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Member;

/// <summary>Asks whether to light a performer's lamp. It holds the state "lite" for the small flame. The hub sends it.</summary>
public sealed class TownMemberAwakenedDialogLayer : ViewLayer<TownMemberAwakenedDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public AwakeningPreview preview = null!;
    public Text tokenEnergyInitialValueText = null!;
    public Price oshiPrice = null!;

    /// <summary>
    /// Only Confirm writes the flag, so closing the dialog any other way hands back an answer
    /// without a yes.
    /// </summary>
    readonly PopTownMemberAwakenedDialogProperties answer = new();
    bool isShortage;

    int AwakenedCost =>
        (Properties.IsLiteAwaken ? CommonSettingType.unit_lite_awaken_cost_oshi_token : CommonSettingType.unit_awaken_cost_oshi_token)
            .ToValue();

    protected override void OnLayerAppearOnce()
    {
        if (EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(Properties.PlayerSubUnitId) is { } unit)
            preview.Setup(unit);
        var breath = Properties.IsLiteAwaken
            ? CommonSettingType.lite_awaken_token_energy_initial_value
            : CommonSettingType.token_energy_initial_value;
        tokenEnergyInitialValueText.Set(breath.ToValue());
        Node.SetState("lite", Properties.IsLiteAwaken);
        dialog.OnAnswer(ButtonType.Normal1, Confirm);
        dialog.OnClosed.AddListener(() => this.CloseWithWallet(answer));
        dialog.Open();
    }

    protected override void OnLayerAppear()
    {
        // Worked out at each appearance, as the oshi held may have changed while another view was
        // on top.
        isShortage = !oshiPrice.SetupCost(AwakenedCost, ItemType.oshi);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, !isShortage);
        Broker.Default.Publish(new ActiveWalletBar(IsActive: true, [new(ItemType.oshi)], IsSpecialCommercialCode: true));
    }

    void Confirm()
    {
        // Written before Close, because the close handler hands this object back. In a shortage it
        // is false and the dialog stays open.
        answer.IsAwakened = !isShortage;
        if (isShortage)
            this.ShowLocalizedToast("NotEnoughOshi");
        else
            dialog.Close();
    }
}
