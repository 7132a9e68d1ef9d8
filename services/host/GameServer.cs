using Microsoft.AspNetCore.Http;

namespace Korvane.Services;

/// <summary>Checks a request, runs its handler as a transaction, and enciphers the answer.</summary>
public sealed class GameServer
{
    const int RememberedAnswers = 64;

    static readonly string[] RequiredHeaders =
        [HeaderNames.RequestId, HeaderNames.DeviceOs, HeaderNames.StorePlatform, HeaderNames.AppVersion];

    readonly Lock gate = new();
    readonly LocalServices services;
    readonly Random dice;
    readonly SaveFile<SavedGame> game;
    readonly SaveFile<DeviceRegistry> devices;

    /// <summary>To the latest requests that changed something: whichever is lost on its way is asked for again.</summary>
    readonly OrderedDictionary<string, Reply> answers = [];

    internal GameServer(LocalServices services, string saveFolder, Random dice)
    {
        (this.services, this.dice) = (services, dice);
        game = new(Path.Combine(saveFolder, "player.json"));
        devices = new(Path.Combine(saveFolder, "devices.json"));
    }

    /// <summary>When set, whoever signs in without having a player gets this one, instead of being sent to sign up.</summary>
    public Preset? Preset { get; set; }

    /// <summary>Even the new one has then been introduced to every feature.</summary>
    public bool PresetKnowsTips { get; set; }

    /// <inheritdoc cref="SavedGame.LastTimes"/>
    internal ClockTimes? LastTimes
    {
        get
        {
            lock (gate)
                return game.Value.LastTimes;
        }
    }

    /// <summary>Puts the saved game aside. The device stays registered, so the client simply finds that it has no player.</summary>
    public void StartOver()
    {
        lock (gate)
        {
            game.PutAside();
            answers.Clear();
        }
    }

    /// <summary>Looks at or changes the saved game between two calls; for tests and the tour.</summary>
    public void Edit(Action<SavedGame> edit)
    {
        lock (gate)
        {
            using var tables = services.Content.EditionAt(services.Clock.Now).Tables?.UseOnThisThread();
            edit(game.Value);
            SaveGame();
        }
    }

    /// <summary>As <see cref="Edit"/>, for the player who signed in last.</summary>
    public void EditPlayer(Action<Ledger> edit) =>
        Edit(saved => edit(Daybreak.CatchUp(saved.Players.MaxBy(player => player.SignedInAt)!, services.Clock.Now)));

    /// <summary>A transaction over one player for the broker, under the handlers' lock. False if it failed and was undone.</summary>
    internal bool Transact(string accountId, int worldId, Action<Ledger> act)
    {
        lock (gate)
        {
            try
            {
                var now = services.Clock.Now;
                using var tables = services.Content.EditionAt(now).Tables?.UseOnThisThread();
                using var serving = ClientState.CloseToThisThread();
                if (game.Value.PlayerOf(accountId, worldId) is not { } player)
                    return false;
                act(Daybreak.CatchUp(player, now));
                SaveGame();
                return true;
            }
            catch (Exception exception)
            {
                game.RollBack();
                Log.Error("The festival failed.", exception);
                return false;
            }
        }
    }

    /// <summary>Refuses one call after the saved game was found damaged beyond repair, so that the player hears of it.</summary>
    internal void TellOfLoss()
    {
        (var wasLost, game.WasLost) = (game.WasLost, false);
        if (wasLost)
            throw new Refusal(ErrorCodes.SavedGameLost);
    }

    internal Reply Answer(string path, IHeaderDictionary headers, byte[] body)
    {
        if (Routes.Find(path) is not { } handler)
        {
            Log.Warning($"The local services have no handler for {path}.");
            return Reply.Error(501, ErrorCodes.NoHandler, $"The local services have no handler for {path}.");
        }
        lock (gate)
        {
            try
            {
                return Run(handler, path, headers, body);
            }
            catch (Exception exception)
            {
                game.RollBack();
                devices.RollBack();
                if (exception is Refusal refusal)
                    return refusal.Reply;
                Log.Error($"The handler of {path} failed.", exception);
                return Reply.Error(500, ErrorCodes.Internal, exception.Message);
            }
        }
    }

    Reply Run(Routes.Handler handler, string path, IHeaderDictionary headers, byte[] body)
    {
        if (RequiredHeaders.FirstOrDefault(name => string.IsNullOrEmpty(headers[name])) is { } missing)
            throw new Refusal(ErrorCodes.MissingHeader, $"The header {missing} is missing.");
        var now = services.Clock.Now;
        var deviceId = handler.IsAnonymous ? "" : Authenticate(headers, now);
        var requestId = headers[HeaderNames.RequestId].ToString();
        var key = $"{path} {requestId} {deviceId}";
        if (answers.TryGetValue(key, out var repeated))
            return repeated;

        var edition = services.Content.EditionAt(now);
        var isPlain = handler.IsAnonymous || path.StartsWith("/das/", StringComparison.Ordinal);
        if (!isPlain && headers[HeaderNames.DlcVersion] is [{ Length: > 0 } version] && version != edition.Version)
            throw new Refusal(ErrorCodes.OldContentVersion);

        var worldId = int.TryParse(headers[HeaderNames.WorldId], out var number) ? number : 0;
        var call = new Call
        {
            Game = game.Value, Devices = devices.Value, Now = now, Dice = dice, DeviceId = deviceId, WorldId = worldId, Services = services,
        };
        using var tables = edition.Tables?.UseOnThisThread();
        using var serving = ClientState.CloseToThisThread();
        var json = handler.Run(body, call);
        var reply = isPlain
            ? Reply.Json(json)
            : Reply.Bytes(AesCbc.Encrypt(json, ResponseCipher.GenerateDecryptKey(path, deviceId, requestId)));

        // What has changed nothing may as well be carried out again.
        if (SaveGame() | devices.Commit())
        {
            if (answers.Count >= RememberedAnswers)
                answers.RemoveAt(0);
            answers[key] = reply;
        }
        return reply;
    }

    bool SaveGame() => game.Commit(saved => saved.LastTimes = services.Clock.Times);

    string Authenticate(IHeaderDictionary headers, DateTimeOffset now) =>
        headers.Authorization.ToString().Split(' ') is [WireSettings.AuthorizationScheme, var token]
            && devices.Value.HolderOf(token, now) is { } id
            ? id
            : throw new Refusal(ErrorCodes.SessionExpired, "The access token is missing, unknown or expired.", status: 401);
}
