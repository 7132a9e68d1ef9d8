/*
 * Confirms and carries out the purchase of the voices passed in its properties. Each time the
 * layer appears, the total price is checked against what the player holds, and Buy relies on that
 * result. A successful purchase shows a toast and closes the dialog. The list must not be empty,
 * since the currency and the toast are taken from its first voice.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Archive;

public sealed class TownArchiveVoiceExchangeLayer : ViewLayer<TownArchiveVoiceExchangeProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Price price = null!;

    /// <summary>
    /// Set by OnLayerAppear and read by Buy, so it reflects the balance as of the last appearance.
    /// </summary>
    bool isShortage;

    VoiceData[] Voices => Properties.ExchangeVoices;

    protected override void OnLayerAppearOnce()
    {
        gridScroll.Fill<ArchiveVoiceExchangeCell>(cell => cell.Setup(Voices[cell.Index], Properties.SubUnitId));
        gridScroll.Setup(Voices.Length);
        dialog.OnAnswer(ButtonType.Normal1, Buy);
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerAppear()
    {
        isShortage = !price.SetupCost(Voices);
        // The button is recoloured when funds are short, and Buy answers the click with a toast.
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, !isShortage);
        ArchiveVoices.ShowWalletFor(Voices);
    }

    void Buy()
    {
        if (isShortage)
        {
            this.ShowLocalizedToast("voices.short");
            return;
        }
        // One currency, the first voice's, is reported for the whole purchase, matching how
        // SetupCost prices it.
        var (type, id) = (Voices[0].PaymentItemType, Voices[0].PaymentItemId);
        var request = new ArchiveVoiceBuyRequest
        {
            current_item_info = new() { type = (int)type, id = id, quantity = type.ToPossession(id) },
            voice_ids = [.. Voices.Select(voice => voice.Id)],
        };
        this.Send(request, _ =>
        {
            this.ShowLocalizedToast(Voices[0].IsSpecial() ? "ArchiveSpecialVoiceExchangeToast" : "ArchiveVoiceExchangeToast");
            dialog.Close();
        });
    }
}

public sealed class ArchiveVoiceExchangeCell : InfiniteGridCell
{
    public AvatarThumbnail avatarThumbnail = null!;
    public Node goSpecial = null!;
    public Text titleText = null!;

    public void Setup(VoiceData voice, int subUnitId)
    {
        avatarThumbnail.Setup(new AvatarThumbnailModel { UnitId = subUnitId });
        goSpecial.SetActive(voice.IsSpecial());
        titleText.Value = voice.GetName();
    }
}
