namespace Korvane.Services;

/// <summary>Data transfer: an id and a password lead another device into the account.</summary>
static class TransferHandlers
{
    const string Malformed = "DASC.IDPW.INVALID_SCHEMA";
    const string WrongPassword = "DASC.IDPW.VERIFY_FAILED";

    /// <summary>Sets the password, or replaces it. The id must be one of the caller's own.</summary>
    public static IdpwRegisterResponse Register(IdpwRegisterRequest request, Call call)
    {
        if (request.user_secret == "" || PlayerNamed(request.user_id, call)?.AccountId != call.AccountId)
            throw new Refusal(Malformed);
        foreach (var userId in UserIds(call))
            call.Devices.Logins.Remove(userId);
        call.Devices.Logins[request.user_id] = Login.Create(call.AccountId, request.user_secret);
        return new();
    }

    public static IdpwConnectResponse Connect(IdpwConnectRequest request, Call call) =>
        Verify(request.connect_info.user_id, request.connect_info.user_secret, call) == call.AccountId
            ? new()
            : throw new Refusal(WrongPassword);

    public static IdpwConnectListResponse ListConnections(IdpwConnectListRequest request, Call call) => new()
    {
        connects =
            [.. UserIds(call).Select(id => new IdpwConnectListResponse.ConnectInfo { platform = "idpw", version = "v1", connect_id = id })],
    };

    /// <summary>The device gets a new id, so its former account stays as it was.</summary>
    public static IdpwAddDeviceResponse AddDevice(IdpwAddDeviceRequest request, Call call)
    {
        var accountId = Verify(request.connect_info.user_id, request.connect_info.user_secret, call);
        var deviceId = request.secret_key != "" ? call.Devices.Register(request.secret_key) : throw new Refusal(Malformed);
        call.Devices.LinkedAccounts[deviceId] = accountId;
        return new() { device_id = deviceId, player_id = PlayerNamed(request.connect_info.user_id, call)?.Id ?? "" };
    }

    public static MissionAchieveSetPasIdpwResponse CountTransfer(MissionAchieveSetPasIdpwRequest request, Call call)
    {
        if (UserIds(call).Count > 0)
            call.Player.Count(Goal.DataTransfers);
        return new();
    }

    // The account has one password, and a number in every harbour where it has a troupe.
    static string Verify(string userId, string password, Call call) => LoginOf(PlayerNamed(userId, call)?.AccountId, call) switch
    {
        null => throw new Refusal("DASC.IDPW.USER_NOT_FOUND"),
        var login => login.Accepts(password) ? login.AccountId : throw new Refusal(WrongPassword),
    };

    static Login? LoginOf(string? accountId, Call call) => call.Devices.Logins.Values.FirstOrDefault(login => login.AccountId == accountId);

    static List<string> UserIds(Call call) =>
        [.. call.Devices.Logins.Where(login => login.Value.AccountId == call.AccountId).Select(login => login.Key)];

    static Player? PlayerNamed(string userId, Call call) => call.Game.Players.Find(player => $"{player.ShortId}" == userId);
}
