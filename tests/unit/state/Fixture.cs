using Pellox.AppConfigurations;
using Thandry.Services.Network;

namespace Korvane.Tests;

/// <summary>Signs a player in from records, without a server, and makes the records that tests need.</summary>
public static class Fixture
{
    /// <summary>Kinds of unit in the real game data, with their first avatars.</summary>
    public const int Neri = 101, NeriAvatar = 1014;

    public static void SignIn(PlayerInitializeResponse? state = null, PlayerPlayer? player = null)
    {
        Pellox.AppConfigurations.Environment.Current = new(EnvironmentType.Production);
        WorldSettings.CurrentWorldId = 1;
        Finish(new PlayerSigninResponse { player = player ?? new() { rank = 1 } }, new PlayerSigninRequest());
        (state ?? new()).OnFinishResponse();
    }

    public static void Finish<TRequest, TResponse>(IResponse<TRequest, TResponse> response, TRequest request)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        response.SetRequest(request);
        response.OnFinishResponse();
    }

    public static T The<T>() where T : class, IEntity => EntityRepository.Get<T>();

    /// <summary>The names of the messages published from now on.</summary>
    public static List<string> Listen()
    {
        List<string> heard = [];
        Broker.Default.Publishing += (type, _) => heard.Add(type.Name);
        return heard;
    }

    public static ItemUpdatedItem Item(ItemType type, long before, long after, int id = 0) =>
        new() { type = (int)type, id = id, before_quantity = before, after_quantity = after };

    public static UnitPlayerSubUnit Unit(int id, int power = 100) =>
        new() { id = id, character = new() { unit_id = Neri, character_id = Neri, avatar_id = NeriAvatar, total_battle_point = power } };

    /// <summary>Twelve slots, the first of which hold these units.</summary>
    public static DeckPlayerDeck DeckOf(int number, params int[] unitIds) => new()
    {
        deck_number = number,
        player_deck_units =
        [
            .. Enumerable.Range(0, 12).Select(position =>
                new DeckPlayerDeckUnit { deck_number = number, position = position, UnitId = unitIds.ElementAtOrDefault(position) }),
        ],
    };

    public static int[] UnitIds(this DeckPlayerDeck deck, int count) => [.. deck.player_deck_units.Take(count).Select(slot => slot.UnitId)];
}
