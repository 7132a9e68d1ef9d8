/*
 * Checks the editing of a cast before anything is sent: filling places by clicks, showing a bonus
 * as a whole percentage, and choosing the performers of a chorus. The tests sign in with a preset
 * player, wrap deck 1 in an editable deck and read the result back from that deck.
 */
using Korvane.Services;
using Korvane.Town.Member.LinkSkill;
using Korvane.Town.Member.PartySelect;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class CastEditingTests : PlayerTest
{
    /// <summary>
    /// Each read builds a new editor from the stored deck, so a test must keep it in a local or
    /// lose its edits.
    /// </summary>
    static EditableDeck FirstCast => new(EntityRepository.Get<DeckEntity>().GetDeck(1)!, isEmptyDeck: false);

    /// <summary>The cast begins as abc, with the mark on the fourth place. A digit clicks a place, a letter a performer.</summary>
    [Theory]
    [InlineData("a", "-bca--", 0)]
    [InlineData("0", "abc---", 0)]
    [InlineData("00", "-bc---", 0)]
    [InlineData("0c", "cba---", 0)]
    [InlineData("5b", "a-c--b", 1)]
    [InlineData("33", "abc---", 3)]
    public void ClicksFillTheMarkedPlace(string clicks, string expected, int cursor)
    {
        SignIn(Preset.New);
        var deck = FirstCast;
        var ids = deck.TeamUnits.Select(unit => unit.PlayerSubUnitId).ToList();
        // Places are written without aligning, so a gap stays where a performer left it. For "5b",
        // b moves from place 1 to place 5, which gives "a-c--b", and the mark goes to the first
        // gap, place 1.
        var batch = new PartyBatch(deck.SubUnitSlots, (position, id) => deck.SetSubUnit(position, id, isAlign: false));
        batch.MoveCursorToFirstEmpty();

        foreach (var click in clicks)
        {
            if (char.IsDigit(click))
                batch.ClickSlot(deck.SubUnitSlots[click - '0']);
            else
                batch.ClickUnit(ids[click - 'a']);
        }

        // An empty place has an id that is not in the list, so IndexOf gives -1 and the added 1
        // picks the dash.
        Assert.Equal(expected, string.Concat(deck.SubUnitSlots.Select(slot => "-abc"[ids.IndexOf(slot.DeckUnit.UnitId) + 1])));
        Assert.Equal(cursor, Assert.Single(deck.SubUnitSlots, slot => slot.IsSelected).DeckUnit.Position);
    }

    [Theory]
    [InlineData(0.53f, 53)]
    [InlineData(0.59f, 59)]
    [InlineData(0.125f, 12)]
    public void APlaceShowsItsWholePercentage(float rate, float shown) => Assert.Equal(shown, PartyBonus.WholePercentage(rate * 100));

    [Fact]
    public void AChorusTakesEachPerformerOnceAndDiscardingKeepsThePlaces()
    {
        SignIn(Preset.Veteran);
        var deck = FirstCast;
        var (singer, second) = (Assert.Single(deck.LinkPlayerSubUnitIds), deck.TeamUnits[1].PlayerSubUnitId);
        // This edit is made before the chorus choice so that the end of the test can tell whether
        // Cancel takes back more than the chorus.
        deck.SetSubUnit(0, second, isAlign: false);
        var choice = new LinkUnitChoice(deck, cellIndex: 2);
        var chosen = choice.Models.First(model => model.IsSelectable);

        choice.Select(chosen);

        Assert.Equal([singer, chosen.Unit!.id], deck.LinkPlayerSubUnitIds);
        // Other copies of the chosen performer are no longer selectable; the chosen one still is.
        Assert.Equal(chosen, Assert.Single(choice.Models, model => model.Unit!.Unit == chosen.Unit.Unit && model.IsSelectable));
        ((ILinkUnitDeck)deck).Cancel();
        Assert.Equal([singer], deck.LinkPlayerSubUnitIds);
        Assert.Equal(second, deck.TeamUnits[0].PlayerSubUnitId);
    }
}
