namespace Korvane.Services;

/// <summary>
/// What a handler knows besides its request record. Handlers run one at a time, each as a transaction over what is saved.
/// </summary>
public sealed class Call
{
    Ledger? ledger;

    /// <summary>The saved game: change it freely.</summary>
    public required SavedGame Game { get; init; }

    public required DeviceRegistry Devices { get; init; }

    /// <summary>The server's time, the same throughout the call. The client's clock throws if a handler asks it.</summary>
    public required DateTimeOffset Now { get; init; }

    /// <summary>All that is left to chance. Tests seed it.</summary>
    public required Random Dice { get; init; }

    /// <summary>The holder of the access token; empty on an <see cref="AnonymousAttribute"/> route.</summary>
    public required string DeviceId { get; init; }

    /// <summary>0 until the client has chosen a world.</summary>
    public required int WorldId { get; init; }

    public required LocalServices Services { get; init; }

    /// <summary>The same for all devices that were linked by id and password.</summary>
    public string AccountId => Devices.AccountOf(DeviceId);

    public Account Account => Game.AccountOf(AccountId);

    /// <summary>The account's player in this world, brought up to the present. Asking refuses the call if there is none.</summary>
    public Player Player => Ledger.Player;

    /// <summary>Where the player is given things and pays.</summary>
    public Ledger Ledger => ledger ??= Daybreak.CatchUp(Game.PlayerOf(AccountId, WorldId) ?? throw new Refusal(ErrorCodes.NoPlayer), Now);

    /// <summary>The address of a raw file of the content; empty if there is no such file.</summary>
    public string UrlOf(string rawPath) =>
        Services.Content.EditionAt(Now).RawFileOf(rawPath) is { } file ? $"{Services.Url}/{file}" : "";

    /// <summary>Fills in the members that most answers share, so that no handler can forget or falsify them.</summary>
    internal void Complete(object response)
    {
        if (ledger is null)
            return;
        var type = response.GetType();
        if (type.GetField("updated_items") is { } items && items.GetValue(response) is ItemUpdatedItem[] taken)
            items.SetValue(response, (ItemUpdatedItem[])[.. taken, .. ledger.TakeChanges()]);
        type.GetField("has_unreceived_charge_rewards")?.SetValue(response, RegularsHandlers.DueIds(this).Any());
        type.GetField("converted_items")?.SetValue(response, ledger.Conversions.ToArray());
        type.GetField("achieved_missions")?.SetValue(response, new Errands(Player, Now).Announce());
    }
}
