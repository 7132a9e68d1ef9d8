/*
 * Joins two tabs, one for the unit on the card and one for its border, and writes both choices to
 * the profile edits together. Each tab holds its own selection until the Normal1 answer, which
 * passes through ConfirmBorder to Keep. Buying a border is a separate path that sends its request
 * at once and then activates the border in its tab.
 */
using Korvane.Common;

namespace Korvane.Town.Profile;

/// <summary>Chooses who stands on the card, and its border.</summary>
public sealed class TownSelectProfileStillDialogLayer : ViewLayer<BaseChangeProfileProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ProfileUnitStillTab unitStillTab = null!;
    public ProfileFrameTab frameTab = null!;

    public enum TabType { AvatarLarge, Frame }

    ChangeDifferenceProfile Edits => Properties.ChangeDifferenceProfile!;
    /// <summary>
    /// Null while the unit tab has no selection; Keep then leaves the unit on the card unchanged.
    /// </summary>
    SubUnitData? ChosenUnit => unitStillTab.SelectModel?.SubUnit;

    protected override void OnLayerAppearOnce()
    {
        unitStillTab.Initialize(Edits.ProfileSubUnitId);
        frameTab.Initialize(Edits.FrameId);
        dialog.OnTabChanged.AddListener((index, isOpen) =>
        {
            // The border tab is given the unit chosen at this moment, since the player may have
            // changed it on the other tab.
            if (isOpen && (TabType)index == TabType.Frame)
                frameTab.Refresh(ChosenUnit);
            else if (isOpen)
                unitStillTab.Refresh();
        });
        dialog.OnAnswer(ButtonType.Normal1, () =>
            this.ConfirmBorder(frameTab.SelectModel, frameTab.Models, ChosenUnit?.CharacterId ?? 0, Keep));
        this.WhileOnTop<PurchaseConfirmProfileFrameMessage>(TownBroker.Current, message => OfferFrame(message.Model.ProfileFrame));
        this.OpenUntilClosed(dialog);
    }

    void OfferFrame(ProfileFrameData frame)
    {
        const string MessageKey = "card.border.offer";
        // Read once, so the question and the request name the same amount held.
        var held = ItemType.hime.ToPossession(0);
        var question = Questions.Of("ConfirmBuyProfileFrame", "card.border.buy", MessageKey, "dialog_button_buy", "goldleaf");
        // Replaces the plain text of the key with one that has the border's name, its price and
        // the amount held filled in.
        question.Message = LocalizationText.Format(MessageKey, frame.Name, frame.Price, held);
        var request = new PlayerProfileFrameBuyRequest
        {
            profile_frame_id = frame.Id,
            current_item_info = [new() { type = (int)ItemType.hime, quantity = held }],
        };
        // The request goes out only if the price can be paid and the player then agrees. The
        // profile edits are not touched by a purchase.
        if (this.CanAfford(ItemType.hime, frame.Price))
            this.Ask(question, () => this.Send(request, _ => frameTab.Activate(frame.Id)));
    }

    /// <summary>
    /// Null keeps the border already in the edits: with FrameId 3, Keep(null) leaves 3 and Keep(7)
    /// makes it 7.
    /// </summary>
    void Keep(int? frameId)
    {
        (Edits.FrameId, Edits.ProfileSubUnitId) = (frameId ?? Edits.FrameId, ChosenUnit?.Id ?? Edits.ProfileSubUnitId);
        dialog.Close();
    }
}
