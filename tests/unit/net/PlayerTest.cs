/*
 * Base for tests that play the game through the client's records and entities while local services
 * answer with the real game data. A test signs up or takes a preset, calls SignIn, and then sends
 * requests with Ask, AskTwice or Refused, which share the sending done by ServicesTest. The
 * entities hold what the client has made of the answers. Snapshot turns them into text, and
 * AssertASignInChangesNothing compares two such texts to find a client and services that have
 * drifted apart.
 */
using Korvane.Services;
using Korvane.Tour;
using Pellox.AppConfigurations;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>Plays against the local services with the real game data, through the client's records and entities.</summary>
public abstract class PlayerTest : ServicesTest
{
    /// <summary>
    /// Stays 0 until SignUp picks a world. SignIn puts it into the header again, because a restart
    /// in between sets up the network session anew.
    /// </summary>
    int worldId;

    protected PlayerTest() => BuiltContent.Ensure();

    protected override string ContentFolder => BuiltContent.ServerFolder;

    protected static PlayerPlayer Me => EntityRepository.Get<PlayerEntity>().Player;
    protected static IReadOnlyList<UnitPlayerSubUnit> Units => EntityRepository.Get<PlayerUnitEntity>().SubUnits;

    /// <summary>As at the end of the first day, in a world that has room.</summary>
    protected void SignUp(string name)
    {
        const int OpenWorld = 6;
        // The header goes in before the request, so the signup itself already names the world.
        NetworkSupervisor.SetCustomHeader(HeaderNames.WorldId, $"{worldId = OpenWorld}");
        GameData.UseReal();
        Ask(new PlayerSignupRequest { name = name, language = (int)LanguageType.english });
    }

    protected PlayerSigninResponse SignIn(Preset? preset = null)
    {
        Pellox.AppConfigurations.Environment.Current = new(EnvironmentType.Production);
        // The day comes from the services' clock, so a test that has moved the clock signs in with
        // the data of that game day.
        GameData.UseReal(DateOnly.FromDateTime(GameDay.Of(Services.Clock.Now)));
        Services.Game.Preset = preset;
        // At 0 no world has been chosen by SignUp, and the header is left as it is.
        if (worldId != 0)
            NetworkSupervisor.SetCustomHeader(HeaderNames.WorldId, $"{worldId}");
        // A request without a valid access token is refused as expired, so the session comes
        // before the first Ask.
        RefreshSession();
        var signIn = Ask(new PlayerSigninRequest { language = (int)LanguageType.english });
        Ask(new ChargeProductsRequest());
        Ask(new PlayerInitializeRequest());
        Ask(new GlobalMenuListRequest());
        return signIn;
    }

    /// <summary>
    /// Fails the test on anything but success, naming the path and the server's message, so callers
    /// can use the answer without a null check.
    /// </summary>
    protected TResponse Ask<TRequest, TResponse>(IRequest<TRequest, TResponse> request)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        var order = Send(request);
        Assert.True(order.Result == WebApiResult.Success, $"{request.GetPath}: {order.Result} {order.ErrorResponse?.Message}");
        return order.Response!;
    }

    /// <summary>As when the first answer was lost on its way, or came late.</summary>
    protected TResponse AskTwice<TRequest, TResponse>(IRequest<TRequest, TResponse> request)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        // Sends the same record in two separate orders, instead of resetting one. Both have to
        // succeed, and the second answer is returned.
        Ask(request);
        return Ask(request);
    }

    /// <summary>Fails if the request is granted, or breaks its handler; the answer is the code of the refusal.</summary>
    protected string Refused<TRequest, TResponse>(IRequest<TRequest, TResponse> request)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        // The code is null when the request was granted, and also when it failed without an error
        // answer, so both fail the check below. ErrorCodes.Internal marks a handler that broke
        // instead of refusing.
        var code = Send(request).ErrorResponse?.ErrorCode;
        Assert.False(
            code is null or "" or ErrorCodes.Internal, $"{request.GetPath} is not refused: {RecordJson.Inert.Write((TRequest)request)}");
        return code;
    }

    protected void Wait(TimeSpan time)
    {
        Headless.Skip(time);
        // A long wait can outlast the access token, so a new one is fetched before the test goes
        // on.
        RefreshSession();
    }

    /// <summary>What the client has made of the answers so far is what the services' files say after both have restarted.</summary>
    protected void AssertBothSidesAgree() => AssertASignInChangesNothing(restarts: true);

    /// <param name="restarts">The services too, which sets their dice back.</param>
    protected void AssertASignInChangesNothing(bool restarts = false)
    {
        // Both are read before a restart: the snapshot is what the client believes now, and the
        // shift belongs to the services that are about to be replaced.
        var (known, shift) = (Snapshot(), Services.Clock.Shift);
        // Remembered now, because after a restart the entities no longer tell whether these
        // screens had been opened.
        var (hasSeenGuild, hasSeenTree) = (OwnGuild.GuildInfo is not null, Tree.FlowerStands is not []);
        if (restarts)
        {
            RestartServices();
            // Set back before SignIn, which derives the game day from this clock. Otherwise the
            // second sign-in could fall on another day than the snapshot.
            Services.Clock.Shift = shift;
        }
        // Called without a preset, so what comes back has to come from the saved state.
        SignIn();
        // No sign-in brings what only these screens ask for.
        if (hasSeenGuild)
            Ask(new GuildInfoRequest());
        if (hasSeenTree)
            Ask(new FlowerStandOverviewRequest());
        Assert.Equal(known, Snapshot());
    }

    protected static long Quantity(int itemId) => EntityRepository.Get<ConsumableItemEntity>().GetItem(itemId).Possession;

    static GuildEntity OwnGuild => EntityRepository.Get<GuildEntity>();
    static GuildFlowerStandEntity Tree => EntityRepository.Get<GuildFlowerStandEntity>();

    /// <summary>
    /// One line of text for each fact, so a failed comparison points at the item or record that
    /// differs. Units and equipment are sorted by id, which keeps the order of arrival out of the
    /// comparison; the flower stands keep theirs, so a change in their order counts as a
    /// difference.
    /// </summary>
    static string[] Snapshot()
    {
        var bigCatch = EntityRepository.Get<GuildRaidEntity>();
        object[] records =
        [
            EntityRepository.Get<PlayerEntity>().Bank,
            .. Units.OrderBy(unit => unit.id),
            .. EntityRepository.Get<PlayerEquipmentEntity>().Equipments.OrderBy(prop => prop.player_equipment_id),
            OwnGuild.Guild, OwnGuild.GuildInfo ?? new(), OwnGuild.JoinSetting,
            .. Tree.FlowerStands,
            EntityRepository.Get<BackstageEntity>().Gauge ?? new(),
        ];
        return
        [
            $"rank {Me.rank}, exp {Me.exp}, coins {Me.money}, patron {Me.vip_point}, remake {Me.remake_point}",
            .. MasterDataManager.Current.ConsumableItem.Select(item => $"item {item.Id}: {Quantity(item.Id)}"),
            .. MasterDataManager.Current.Medal.Select(medal => $"medal {medal.Id}: {ItemType.medal.ToPossession(medal.Id)}"),
            .. MasterDataManager.Current.SubUnit.Select(unit => $"stubs {unit.Id}: {ItemType.sub_unit_fragment.ToPossession(unit.Id)}"),
            $"guild of {OwnGuild.LeaderName}, message {OwnGuild.Message}",
            $"has invited to the guild: {OwnGuild.IsTodayAlreadyChatInvited}, lamps left for its tree: {Tree.RemainingEnhanceCount}",
            $"turns at the Big Catch: {bigCatch.RemainingDailyCount}, spare {bigCatch.RemainingWeeklyCount}",
            .. records.Select(record => RecordJson.Inert.Write(record)),
        ];
    }
}
