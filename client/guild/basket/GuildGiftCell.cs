/*
 * One cell serves both lists of the basket. Each Setup passes its record to Show, which keeps it,
 * and OnClick tells from the type of that record whether to ask for taking or for giving. The cell
 * only publishes the wish; the layer makes the request.
 */
namespace Korvane.Town.Guild;

/// <summary>A Mate to give to, or a gift to take.</summary>
public sealed class GuildGiftCell : InfiniteGridCell
{
    public ProfileThumbnail profileThumbnail = null!;
    public Text nameText = null!;
    public Text noteText = null!;
    public CommonItemThumbnail giftThumbnail = null!;

    /// <summary>
    /// Its runtime type is the cell's only memory of which list it belongs to. Before the first
    /// Setup it is null, and a click does nothing.
    /// </summary>
    IOtherPlayerProfile? mate;

    public void Setup(GuildGuildMember member, GuildGiftData? gift) =>
        Show(member, gift, LocalizationText.Format("card.rank", member.rank));

    public void Setup(GuildGuildGift gift) => Show(gift, gift.Gift, TimeUtility.GetRemainingTimeString(gift.ExpireAt));

    public void OnClick()
    {
        // Must be tested first: a gift is a profile too, and would otherwise be answered by
        // sending one.
        if (mate is GuildGuildGift gift)
            TownBroker.Current.Publish(new RequestGiftReceiveMessage(gift.receive_gift_id));
        else if (mate is not null)
            TownBroker.Current.Publish(new RequestGiftSendMessage(mate.PlayerId, mate.WorldId));
    }

    void Show(IOtherPlayerProfile mate, GuildGiftData? gift, string note)
    {
        this.mate = mate;
        profileThumbnail.SetupProfile(mate);
        (nameText.Value, noteText.Value) = (mate.PlayerName, note);
        if (gift is not null)
            giftThumbnail.SetGuildThumbnail(gift.ThumbnailId);
    }
}
