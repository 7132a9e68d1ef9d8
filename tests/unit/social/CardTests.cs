/*
 * Tests the player's card: editing it, buying and wearing borders, reading other players' cards,
 * and trimming typed words. Changes are sent as a list of type and value pairs, with the value as
 * text. Several tests sign in again after a request, so that they read what the service kept and
 * not what the client assumed. The last two tests need no session, as they call ProfileWords
 * directly.
 */
using Korvane.Services;
using Korvane.Town.Profile;
using Thandry.Services.Network;
using static Korvane.Network.Apis.ProfileUpdateType;

namespace Korvane.Tests;

public sealed class CardTests : PlayerTest
{
    [Fact]
    public void OnlyWhatDiffersIsSentAndItIsKept()
    {
        SignIn(Preset.Veteran);
        // Starts from the current card, so without edits there is nothing to send.
        var edits = new ChangeDifferenceProfile(Me);
        Assert.Empty(edits.Differences());

        (edits.Description, edits.FrameId, edits.DisplaySetting.is_pvp_ranking_display) = ("Bring a hat.", 2, false);
        // The list has an order of its own: the description comes last although it was set first.
        // Values are sent as text, so the flag becomes "False".
        Assert.Equal(
            [(profile_frame, "2"), (profile_display_pvp_ranking, "False"), (description, "Bring a hat.")],
            edits.Differences().Select(change => (change.ProfileUpdateType, change.value)));
        Ask(new PlayerProfileUpdateRequest { update_params = edits.Differences() });
        SignIn();
        Assert.Equal(("Bring a hat.", 2, false), (Me.description, Me.profile_frame_id, Me.DisplaySetting.is_pvp_ranking_display));
    }

    [Theory]
    [InlineData(emblem, "8")]
    [InlineData(emblem, "0")]
    [InlineData(sub_emblem, "1")]
    [InlineData(profile_icon, "102")]
    [InlineData(sub_unit_id, "102")]
    [InlineData(profile_frame, "two")]
    [InlineData(name, "  ")]
    [InlineData(name, "Last Ferry")]
    [InlineData(name, "admin")]
    [InlineData(description, "see http://elsewhere")]
    [InlineData((ProfileUpdateType)7, "1")]
    public void WhatIsNotThePlayersIsRefusedWithAllTheRest(ProfileUpdateType type, string value)
    {
        SignIn(Preset.New);
        // Gives the player the very name that one of the cases asks for, so that renaming to the
        // current name is tested.
        Services.Game.EditPlayer(ledger => ledger.Player.Name = "Last Ferry");
        // The change to 131 comes first and the bad one second. The unit is still 101 afterwards,
        // so one bad entry stops the whole list, even what stands before it.
        Refused(new PlayerProfileUpdateRequest { update_params = [new(sub_unit_id, 131), new(type, value)] });
        SignIn();
        Assert.Equal(101, Me.profile_sub_unit_id);
    }

    [Fact]
    public void ABorderOnApprovalIsWornOnlyOncePaidForAndIsPaidForOnce()
    {
        const int GoldLeaf = 5, NotHeld = 6;
        static PlayerProfileUpdateRequest Wear() => new() { update_params = [new(profile_frame, GoldLeaf)] };
        static PlayerProfileFrameBuyRequest Buy(int id) => new() { profile_frame_id = id };
        SignIn(Preset.Mid);
        var seaGlass = ItemType.hime.ToPossession(0);
        // Wearing the border is refused before it is bought, while the same request succeeds after
        // the purchase.
        Refused(Wear());
        Refused(Buy(NotHeld));

        Ask(Buy(GoldLeaf));
        Refused(Buy(GoldLeaf));
        Ask(Wear());
        SignIn();

        // Measured from before both attempts: the refused second purchase must not take another
        // 300.
        Assert.Equal(seaGlass - 300, ItemType.hime.ToPossession(0));
        Assert.All(EntityRepository.Get<PlayerProfileEntity>().Frames, frame => Assert.True(frame.IsActivated));
    }

    [Fact]
    public void ABorderOfOnePerformerFitsNoOther()
    {
        SignIn(Preset.Veteran);
        // The border is accepted with the icon worn now. Changing only the icon is then refused,
        // so the pair is checked even when one half of it is sent.
        Ask(new PlayerProfileUpdateRequest { update_params = [new(profile_icon_frame, 4)] });
        Refused(new PlayerProfileUpdateRequest { update_params = [new(profile_icon, 102)] });
    }

    [Fact]
    public void TheRankingAgreesWithEachSkippersCardAndCast()
    {
        SignIn(Preset.New);
        var list = Ask(new WorldGroupRankingPlayerRankingRequest { ranking_type = 1 }).ranking_list;
        // OrderByDescending keeps equal scores in their given order, so this holds only if the
        // list already falls by score.
        Assert.Equal(list.OrderByDescending(entry => entry.score), list);
        var (id, world) = (list[2].player_id, list[2].world_id);
        var card = Ask(new PlayerDetailRequest { player_id = id, world_id = world }).target_player.profile;
        var cast = Ask(new PlayerDetailDeckRequest { player_id = id, world_id = world, game_mode = (int)GameMode.stage }).player_deck_info;
        Assert.Equal(list[2].score, card.TotalPower);
        // The ranking score, the power on the card and the sum over the cast must be one number,
        // so a change to how one is computed has to reach the others.
        Assert.Equal(list[2].score, cast.sub_units.Sum(slot => slot.unit.character.total_battle_point));
        Assert.Contains(card.player_character_ranks, rank => rank.current_condition_id != 0);
    }

    /// <summary>
    /// Null means there is nothing to ask for: the name is blank, or equals the current one once
    /// trimmed. The emoji fills the 20th and 21st UTF-16 units after 19 letters, and is dropped
    /// whole so that no half of its pair remains.
    /// </summary>
    [Theory]
    [InlineData("   ", null)]
    [InlineData(" Wick ", null)]
    [InlineData("Nineteen letters ab😀", "Nineteen letters ab")]
    public void ANameIsCutAtAWholeCharacter(string typed, string? asked) => Assert.Equal(asked, ProfileWords.NewName(typed, "Wick"));

    /// <summary>
    /// The caller supplies the line counter, here a plain count of line breaks. The fourth line is
    /// dropped, and the space in the first becomes a no-break space.
    /// </summary>
    [Fact]
    public void WordsAreCutToThreeLines() =>
        Assert.Equal("a\u00A0b\nc\nd", ProfileWords.Comment("a b\nc\nd\ne😀", words => words.Split('\n').Length));
}
