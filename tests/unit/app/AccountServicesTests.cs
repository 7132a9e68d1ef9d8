/*
 * Plays account procedures as a client talking to the game's services: signing up, reading the
 * gazette, moving to another device and redeeming codes. Ask sends a request and hands back its
 * response, while Refused hands back the error code of a request that must fail. The world id
 * header and DeviceId stay in force between requests, so the order of steps inside a test decides
 * which troupe is meant.
 */
using Korvane.Services;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class AccountServicesTests : PlayerTest
{
    [Fact]
    public void ANewcomerSignsUpAndFindsATroupe()
    {
        RefreshSession();
        // A device without a troupe cannot sign in, which is the state the sign-up below starts
        // from.
        Assert.Equal(ErrorCodes.NoPlayer, Refused(new PlayerSigninRequest()));
        // Worlds that do not exist and a world that is full are refused with the same code.
        foreach (var unknownOrFull in (string[])["-1", "99999", "4"])
        {
            NetworkSupervisor.SetCustomHeader(HeaderNames.WorldId, unknownOrFull);
            Assert.Equal(ErrorCodes.HarbourFull, Refused(new PlayerSignupRequest()));
        }
        NetworkSupervisor.SetCustomHeader(HeaderNames.WorldId, "6");
        // A name made of blanks is refused, while the next one is accepted and loses its outer
        // blanks: " Wick " is stored as "Wick".
        Refused(new PlayerSignupRequest { name = "  " });
        Ask(new PlayerSignupRequest { name = " Wick " });

        SignIn();
        Assert.Equal(("Wick", 1), (Me.name, Me.rank));
        Assert.Equal([101, 131, 139], Units.Select(unit => unit.character.unit_id).Order());
        Assert.Equal(Units.Sum(unit => unit.character.total_battle_point), Me.TotalPower);

        // The first day's polish counts, and no rehearsal is asked for before the rank has opened them.
        const int polish = 2, rehearse = 4;
        // The filter lets both missions through, so the single expected entry also proves that the
        // rehearsal mission is missing from the list and not merely at zero.
        Assert.Equal(
            [(polish, 1)],
            Ask(new MissionListRequest()).daily.entities.Where(entry => entry.mission_id is polish or rehearse)
                .Select(entry => (entry.mission_id, entry.achieved_count)));
    }

    [Fact]
    public void TheGazetteAgesAndAlwaysHasTheHeadlinesOfItsFrontPage()
    {
        SignIn(Preset.Mid);
        var before = Ask(new AnnouncementTopRequest()).announcements.tag_all.announcements[0];
        for (var day = 1; day <= 7; day++)
        {
            Wait(TimeSpan.FromDays(1));
            var banners = Ask(new AnnouncementTopRequest()).announcement_banners;
            // A banner leads to an article by id, so each day the client must already hold the
            // announcement that the banner points to.
            Assert.All(banners, banner => Assert.NotNull(EntityRepository.Get<InformationEntity>().Find(banner.announcement_id)));
        }
        var after = Ask(new AnnouncementTopRequest()).announcements.tag_all.announcements;
        Assert.NotEqual(before.id, after[0].id);
        // After a week the old headline has left first place, yet its text can still be fetched by
        // id and keeps its date.
        var article = Ask(new AnnouncementGetAnnouncementTextRequest { announcement_id = before.id });
        Assert.Equal(before.updated_at, article.announcement_text.updated_at);
    }

    [Fact]
    public void APasswordLeadsAnotherDeviceIntoTheAccount()
    {
        const string password = "herring-213";
        SignIn(Preset.New);
        var (playerId, userId) = (Me.player_id, PlayerEntity.PlayerShortId);
        Ask(new IdpwRegisterRequest(password));
        // The password must not appear as plain text in any of the saved files.
        Assert.All(Directory.GetFiles(Path.Combine(Folder, "save")), file => Assert.DoesNotContain(password, File.ReadAllText(file)));
        // Signing up in a second world gives the same account another troupe with a short id of
        // its own.
        NetworkSupervisor.SetCustomHeader(HeaderNames.WorldId, "6");
        Ask(new PlayerSignupRequest { name = "Wick" });
        SignIn();
        string[] numbers = [userId, PlayerEntity.PlayerShortId];
        Assert.NotEqual(numbers[0], numbers[1]);

        // Without a device id the restarted client counts as a new device, and so gets a different
        // player.
        DeviceId = null;
        RestartClient();
        SignIn(Preset.New);
        Assert.NotEqual(playerId, Me.player_id);
        // Knowing someone's short id is not enough: it can neither be given a new password nor be
        // opened with a wrong one.
        Assert.Equal("DASC.IDPW.INVALID_SCHEMA", Refused(new IdpwRegisterRequest("stolen") { user_id = userId }));
        Assert.Equal("DASC.IDPW.VERIFY_FAILED", Refused(new IdpwAddDeviceRequest(userId, "stolen")));

        // Both short ids belong to one account, so either opens it with the password. The device
        // id in the answer has to be adopted before the restart, and signing in then reaches the
        // first troupe both times.
        foreach (var number in numbers)
        {
            DeviceId = Ask(new IdpwAddDeviceRequest(number, password) { secret_key = ((IDeviceAccount)this).GetSecretKey()! }).device_id;
            RestartClient();
            SignIn();
            Assert.Equal(playerId, Me.player_id);
        }
    }

    [Fact]
    public void ASerialCodeWorksOnceAndWithinItsTerm()
    {
        SignIn(Preset.New);
        PlayerUnsignedSerialReceiveRequest Use(int campaign, string code) =>
            new() { campaign_id = campaign, serial_code = code, world_id = Me.world_id };

        // The code is redeemed in lower case and refused as already received in upper case, so
        // case makes no difference to what counts as the same code.
        Ask(Use(1, "lamp213"));
        Assert.Contains(Ask(new PresentListRequest()).presents, present => present.item_quantity == 213);
        // HERRING is out of term under campaign 2 but unknown under campaign 1, so a code is
        // looked up within its campaign.
        Assert.Equal(
            ["Korvane.Serial.AlreadyReceivedError", "Korvane.Serial.OutOfTermError", "Korvane.Serial.NotExistsCodeError"],
            [Refused(Use(1, "LAMP213")), Refused(Use(2, "HERRING")), Refused(Use(1, "HERRING"))]);
    }

    [Fact]
    public void EveryTownspersonBringsACastThatFitsTheirRank()
    {
        SignIn(Preset.New);
        // AsPlayer needs the player and the time from the ledger, so the check runs inside an
        // edit. The number of defending fighters must equal the lineup size of that rank, leaving
        // no place empty.
        Services.Game.EditPlayer(ledger => Assert.All(Townsfolk.People, person =>
        {
            var player = person.AsPlayer(ledger.Player, ledger.Now);
            Assert.Equal((person.Rank, player.LineupSize), (player.Rank, player.CastFor(GameMode.pvp_defense).Fighters.Count));
        }));
    }
}
