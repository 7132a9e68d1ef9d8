namespace Thandry.Services.Network;

/// <summary>Registers the device once, and exchanges its credentials for the access token that every request carries.</summary>
public sealed class NorsaSession : Component
{
    static readonly object PauseWithoutAnswer = Wait.Seconds(0.3f);

    Routine run = Routine.Ended;
    Result result;

    /// <param name="ErrorCode">The server's code, if it answered with one.</param>
    public readonly record struct Result(bool IsSuccess, string? ErrorCode);

    /// <summary>Set by the start-up once the environment is chosen.</summary>
    public IDeviceAccount Account { get; set; } = null!;

    public string? AccessToken { get; set; }
    public bool HasAccessToken => !string.IsNullOrEmpty(AccessToken);

    /// <summary>The last run succeeded, and no other is under way.</summary>
    public bool IsDone => result.IsSuccess && !run.IsRunning && HasAccessToken;

    public void Refresh(Action<Result>? finishAction = null) => StartRoutine(SessionRoutine(finishAction));

    public void Verify() => new AccessTokenVerifyRequest().ToTask().AddToTaskQueue();

    /// <summary>
    /// Fetches a new token. Callers that come while a run is under way share it, and it goes on if its first caller is stopped.
    /// </summary>
    public IEnumerator SessionRoutine(Action<Result>? finishAction = null)
    {
        if (!run.IsRunning)
            run = StartRoutine(Run());
        yield return run;
        finishAction?.Invoke(result);
    }

    protected override void OnCreated() => Node.SurviveSceneLoads();

    IEnumerator Run()
    {
        result = default;
        if (Account.GetDeviceId() is null)
        {
            var register = WebRoutine.Create(new RegisterRequest(Account.GetSecretKey() ?? ""), deviceId: null);
            yield return register;
            if (register.Response is not { device_id: { Length: > 0 } deviceId })
            {
                result = new(false, register.ErrorResponse?.ErrorCode);
                yield break;
            }
            Account.SetRegisterDeviceId(deviceId);
        }

        var token = WebRoutine.Create(new AccessTokenRequest(Account.GetSecretKey() ?? "", Account.GetDeviceId() ?? ""), deviceId: null);
        yield return token;
        if (token.Response is { } granted)
        {
            (AccessToken, result) = (granted.access_token, new(true, ""));
            yield break;
        }
        if (token.StatusCode == 0)
            yield return PauseWithoutAnswer;
        result = new(false, token.ErrorResponse?.ErrorCode);
    }
}
