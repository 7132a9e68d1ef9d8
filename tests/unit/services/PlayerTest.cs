using Korvane.Services;
using Korvane.Tour;
using Pellox.AppConfigurations;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>Plays against the local services with the real game data, through the client's records and entities.</summary>
public abstract class PlayerTest : ServicesTest
{
    int worldId;

    protected PlayerTest() => BuiltContent.Ensure();

    protected override string ContentFolder => BuiltContent.ServerFolder;

    protected static PlayerPlayer Me => EntityRepository.Get<PlayerEntity>().Player;
    protected static IReadOnlyList<UnitPlayerSubUnit> Units => EntityRepository.Get<PlayerUnitEntity>().SubUnits;

    /// <summary>As at the end of the first day, in a world that has room.</summary>
    protected void SignUp(string name)
    {
        const int OpenWorld = 6;
        NetworkSupervisor.SetCustomHeader(HeaderNames.WorldId, $"{worldId = OpenWorld}");
        GameData.UseReal();
        Ask(new PlayerSignupRequest { name = name, language = (int)LanguageType.english });
    }

    protected PlayerSigninResponse SignIn(Preset? preset = null)
    {
        Pellox.AppConfigurations.Environment.Current = new(EnvironmentType.Production);
        GameData.UseReal(DateOnly.FromDateTime(GameDay.Of(Services.Clock.Now)));
        Services.Game.Preset = preset;
        if (worldId != 0)
            NetworkSupervisor.SetCustomHeader(HeaderNames.WorldId, $"{worldId}");
        RefreshSession();
        var signIn = Ask(new PlayerSigninRequest { language = (int)LanguageType.english });
        Ask(new ChargeProductsRequest());
        Ask(new PlayerInitializeRequest());
        Ask(new GlobalMenuListRequest());
        return signIn;
    }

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
        Ask(request);
        return Ask(request);
    }

    /// <summary>Fails if the request is granted; the answer is the code of the refusal.</summary>
    protected string Refused<TRequest, TResponse>(IRequest<TRequest, TResponse> request)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        var code = Send(request).ErrorResponse?.ErrorCode;
        Assert.False(string.IsNullOrEmpty(code), $"{request.GetPath} is not refused.");
        return code;
    }

    protected void Wait(TimeSpan time)
    {
        Headless.Skip(time);
        RefreshSession();
    }

    /// <summary>What the client has made of the answers so far is what the services' files say after both have restarted.</summary>
    protected void AssertBothSidesAgree()
    {
        var (known, shift) = (Snapshot(), Services.Clock.Shift);
        RestartServices();
        Services.Clock.Shift = shift;
        SignIn();
        Assert.Equal(known, Snapshot());
    }

    /// <summary>The same without the restart, which would set the dice back.</summary>
    protected void AssertASignInChangesNothing()
    {
        var known = Snapshot();
        SignIn();
        Assert.Equal(known, Snapshot());
    }

    protected static long Quantity(int itemId) => EntityRepository.Get<ConsumableItemEntity>().GetItem(itemId).Possession;

    static string[] Snapshot()
    {
        object[] records =
        [
            EntityRepository.Get<PlayerEntity>().Bank,
            .. Units.OrderBy(unit => unit.id),
            .. EntityRepository.Get<PlayerEquipmentEntity>().Equipments.OrderBy(prop => prop.player_equipment_id),
        ];
        return
        [
            $"rank {Me.rank}, exp {Me.exp}, coins {Me.money}, patron {Me.vip_point}, remake {Me.remake_point}",
            .. MasterDataManager.Current.ConsumableItem.Select(item => $"item {item.Id}: {Quantity(item.Id)}"),
            .. MasterDataManager.Current.Medal.Select(medal => $"medal {medal.Id}: {ItemType.medal.ToPossession(medal.Id)}"),
            .. MasterDataManager.Current.SubUnit.Select(unit => $"stubs {unit.Id}: {ItemType.sub_unit_fragment.ToPossession(unit.Id)}"),
            .. records.Select(record => RecordJson.Inert.Write(record)),
        ];
    }
}
