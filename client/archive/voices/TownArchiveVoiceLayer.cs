/*
 * Lists a performer's voice lines, plays and transcribes the owned ones and offers the rest for
 * sale. ShowUnit loads the lines of one unit and selects the first; clicks on thumbnails and cells
 * arrive as broker messages that change the unit or the selection. Refresh then redraws everything
 * from Voices and selected. Purchases happen in the exchange layer, and ownership is read again
 * when this layer resumes.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Archive;

/// <summary>A performer's lines: those that are owned can be heard and read, and the others bought, singly or together.</summary>
public sealed class TownArchiveVoiceLayer : ViewLayer<TownArchiveVoiceProperties>
{
    public AvatarLargeMask avatarLarge = null!;
    public CommonAvatarThumbnailList unitList = null!;
    public InfiniteGridScroll voiceList = null!;
    public Text nameText = null!;
    public Text titleText = null!;
    public Text wordsText = null!;
    public Text possessionText = null!;
    public CommonPushButton bulkExchangeButton = null!;
    public CommonPushButton exchangeButton = null!;
    public Price bulkPrice = null!;
    public Price singlePrice = null!;
    public CommonPushButton closeButton = null!;

    /// <summary>
    /// Null when the unit has no lines. The text and the single sale both allow for that.
    /// </summary>
    VoiceData? selected;

    public VoiceData[] Voices { get; private set; } = [];

    /// <summary>
    /// Worked out on each access, so lines bought since the last call drop out. Special lines are
    /// left out and can only be bought singly.
    /// </summary>
    VoiceData[] ForSaleTogether => Array.FindAll(Voices, voice => !voice.IsSpecial() && !voice.IsPossession);
    /// <summary>
    /// An array of one or none, so that a single sale can share Offer and Buy with the bulk sale.
    /// </summary>
    VoiceData[] ForSaleAlone => selected is { IsPossession: false } ? [selected] : [];

    protected override void OnLayerAppearOnce()
    {
        voiceList.Fill<ArchiveVoiceCell>(cell => cell.UpdateCell(Voices[cell.Index], Voices[cell.Index] == selected));
        closeButton.OnClickUp.AddListener(() => CloseView());
        bulkExchangeButton.OnClickUp.AddListener(() => Buy(ForSaleTogether, "voices.all_owned"));
        exchangeButton.OnClickUp.AddListener(() => Buy(ForSaleAlone, "voices.owned"));
        this.WhileOnTop<AvatarThumbnailClickMessage>(Broker.Default, message => ShowUnit(message.SubUnitId));
        // The cell has already played the line if it is owned; here it only becomes the selection.
        this.WhileOnTop<ArchiveVoiceCellClickMessage>(TownBroker.Current, message =>
        {
            selected = message.Voice;
            Refresh();
        });
        ShowUnit(Properties.SubUnitId);
    }

    /// <summary>
    /// Returning from the exchange passes through here, which updates the counts, prices and play
    /// icons.
    /// </summary>
    protected override void OnLayerResume() => Refresh();

    protected override void OnLayerDisappear()
    {
        Broker.Default.Publish(new ActiveWalletBar(false));
        VoiceExtensions.Stop(-1);
    }

    void ShowUnit(int subUnitId)
    {
        // A unit never opened, or not in the master data, leaves the current one on screen.
        if (!UnitGalleryModel.IsEverOpened(subUnitId) || MasterDataManager.Current.SubUnit.FirstOrDefault(subUnitId) is not { } unit)
            return;
        var galleries = UnitGalleryModel.GalleriesOf(unit.CharacterId);
        // Kept in the properties because Buy passes it on to the exchange layer.
        Properties.SubUnitId = subUnitId;
        avatarLarge.Setup(subUnitId);
        (nameText.Value, titleText.Value) = (unit.Character?.Name ?? "", unit.FirstAvatar?.Title ?? "");
        unitList.Node.SetActive(galleries.Length > 1);
        unitList.ShowGalleries(galleries, subUnitId);
        Voices = Array.FindAll(MasterDataManager.Current.Voice, voice => voice.IsValid && voice.ContainsSubUnitId(subUnitId));
        selected = Voices.FirstOrDefault();
        Refresh();
    }

    void Refresh()
    {
        voiceList.Setup(Voices.Length);
        possessionText.Format(Voices.Count(voice => voice.IsPossession), Voices.Length);
        // The words are shown only for an owned line; an unowned one, or no selection, gets the
        // placeholder text.
        wordsText.Value = selected is { IsPossession: true } ? selected.Words : LocalizationText.Get("voices.unheard");
        Offer(bulkExchangeButton, bulkPrice, ForSaleTogether);
        Offer(exchangeButton, singlePrice, ForSaleAlone);
        ArchiveVoices.ShowWalletFor(Voices);
    }

    static void Offer(CommonPushButton button, Price price, VoiceData[] voices)
    {
        button.SetColor(voices.Length > 0);
        price.Node.SetActive(voices.Length > 0);
        // SetupCost takes its currency from the first voice, so it must not be called with an
        // empty array.
        if (voices.Length > 0)
            price.SetupCost(voices);
    }

    void Buy(VoiceData[] voices, string noneKey)
    {
        // Each button passes its own message for when nothing is left to buy. The exchange layer
        // is thus opened only with at least one voice.
        if (voices.Length == 0)
            this.ShowLocalizedToast(noneKey);
        else
            ViewDirector.Push("TownArchiveVoiceExchange",
                new TownArchiveVoiceExchangeProperties { SubUnitId = Properties.SubUnitId, ExchangeVoices = voices });
    }
}
