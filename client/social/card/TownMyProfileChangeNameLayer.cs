/*
 * Runs the dialog in which a new player name is bought. It opens with the name it was given, but
 * Rename() takes what stands in the field when the button is pressed, then checks the name, then
 * the funds, and only then sends the request. The answer starts as Back and becomes Primary once
 * the request has succeeded, which is how the card tells a purchase from a cancel.
 */
using Korvane.Common;
using Korvane.Common.Shop;

namespace Korvane.Town.Profile;

/// <summary>Sells a new name, which can still be changed here.</summary>
public sealed class TownMyProfileChangeNameLayer : ViewLayer<ChangeNameProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonTextField confirmNameInputField = null!;
    public Text confirmMessage = null!;
    public Price priceView = null!;

    readonly PopChangeNameProperties popProperties = new() { ClickButtonType = ViewButtonType.Back };

    static int Cost => CommonSettingType.change_player_name_price.ToValue();

    protected override void OnLayerAppearOnce()
    {
        confirmMessage.Set(Cost);
        confirmNameInputField.UpdateInputFieldText(Properties.ChangeName);
        dialog.OnAnswer(ButtonType.Normal1, Rename);
        this.OpenUntilClosed(dialog, popProperties);
    }

    protected override void OnLayerAppear()
    {
        Broker.Default.Publish(new ActiveWalletBar(true, [new(ItemType.hime)], IsSpecialCommercialCode: true));
        // The colour only shows whether the price can be met; what holds the request back is
        // CanAfford() in Rename().
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.Button.SetColor(priceView.SetupCost(Cost, ItemType.hime));
    }

    protected override void OnLayerDisappear() => Broker.Default.Publish(new ActiveWalletBar(false));

    void Rename()
    {
        if (ProfileWords.NewName(confirmNameInputField.InputText, EntityRepository.Get<PlayerEntity>().Player.name) is not { } name)
        {
            this.ShowLocalizedToast("card.rename.same");
            return;
        }
        if (!this.CanAfford(ItemType.hime, Cost))
            return;

        var request = new PlayerProfileUpdateRequest
        {
            current_item_info = [new() { type = (int)ItemType.hime, quantity = ItemType.hime.ToPossession(0) }],
            update_params = [new(ProfileUpdateType.name, name)],
        };
        this.Send(request, _ =>
        {
            // Set before Close(), because closing hands this same object to the view below.
            popProperties.ClickButtonType = ViewButtonType.Primary;
            dialog.Close();
        });
    }
}
