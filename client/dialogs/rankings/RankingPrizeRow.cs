/*
 * Draws one range of places from RankingPrizeList with what it wins. Setup runs again whenever the
 * scroll gives the row another prize, so it sets each part anew and takes its thumbnails and
 * emblems from two pools.
 */
namespace Pellox.Common;

/// <summary>It holds the state on for the player's own range.</summary>
public sealed class RankingPrizeRow : InfiniteGridCell
{
    const int Medallists = 3;

    public CommonRankingEmblem medal = null!;
    public Text rangeText = null!;
    [Prototype] public CommonItemTypeThumbnail thing = null!;
    [Prototype] public ProfileEmblem emblem = null!;
    public Node byPost = null!;
    public Text byPostText = null!;
    public Text noteText = null!;

    ComponentPool Things => field ??= new(thing);
    ComponentPool Emblems => field ??= new(emblem);

    public void Setup(RankingPrize prize, int ownPlace)
    {
        // A medal needs a range of one place within the first three: 2 to 2 has one, 1 to 3 shows
        // its range as text.
        var hasMedal = prize.From == prize.To && prize.From <= Medallists;
        medal.Node.SetActive(hasMedal);
        medal.Setup(prize.From);
        rangeText.Node.SetActive(!hasMedal);
        rangeText.Value = LocalizationText.Format(
            prize.To == 0 ? "ranking.from" : prize.From == prize.To ? "ranking.place" : "ranking.range", prize.From, prize.To);
        byPost.SetActive(prize.ByPost is not []);
        byPostText.Value = string.Join('\n', prize.ByPost);
        noteText.SetOrHide(prize.Note);
        Node.SetState(States.On, prize.Includes(ownPlace));

        // Without this, the things of the prize shown before would stay in the reused row.
        Things.ReturnAll();
        Emblems.ReturnAll();
        foreach (var (type, id, quantity) in prize.Things)
        {
            if (type == ItemType.emblem)
                Emblems.Get<ProfileEmblem>().SetupById(id);
            else
                Things.Get<CommonItemTypeThumbnail>().Setup(type, id, quantity, roundQuantity: true);
        }
    }
}
