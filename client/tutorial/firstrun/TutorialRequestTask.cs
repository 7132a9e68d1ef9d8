/*
 * Lets canned answers from asset files take the place of server responses in the task queue.
 * TutorialCommonTask loads the text, drops its first line and parses the rest, and OnSuccess
 * passes the result to the registered callback. TutorialRequestTask adds the step that applies the
 * answer as its request's response, and the static class finds the file for a request. A failed
 * load or parse leaves the response null, which makes the task a failure that Retry can load
 * again.
 */
namespace Korvane.Tutorial;

/// <summary>Reads an answer that was delivered with the content: a line of remarks, and then what the server would have sent.</summary>
public class TutorialCommonTask<TResponse>(string filePath) : ITask where TResponse : class
{
    Action<TResponse>? onSuccessResponse;
    TResponse? response;
    bool isStarted;

    public bool IsDone { get; private set; }
    /// <summary>
    /// This reads as Failure until a response has been parsed, so it means something only once
    /// IsDone is true.
    /// </summary>
    public TaskResult TaskResult => response is null ? TaskResult.Failure : TaskResult.Success;

    public TutorialCommonTask<TResponse> OnResponse(Action<TResponse> callback)
    {
        onSuccessResponse = callback;
        return this;
    }

    public void Execute()
    {
        // A second call does nothing, even after a failure; loading again is left to Retry.
        if (!isStarted)
            RoutineRunner.Run(Load());
    }

    public void Retry()
    {
        // Loads again only after a finished attempt that gave no response, so a success is not
        // applied twice.
        if (IsDone && response is null)
            RoutineRunner.Run(Load());
    }

    /// <summary>
    /// To be called only when TaskResult is Success, as the callback is handed the response without
    /// a null check.
    /// </summary>
    public void OnSuccess() => onSuccessResponse?.Invoke(response!);

    protected virtual void Finish(TResponse parsed) { }

    IEnumerator Load()
    {
        (isStarted, IsDone) = (true, false);
        var overlay = ComponentLocator.Get<CommonOverlayObjects>();
        // Held until the routine ends, so taps stay blocked while the file loads and is parsed.
        using var block = overlay.BlockTaps();
        overlay.ShowIndicatorOnly();

        var loading = AssetBundleSpawner.LoadAsync<string>(filePath);
        yield return loading;
        // The text after the first line break is parsed: with the break at index 4 it starts at 5.
        // Without any break IndexOf gives -1, the start becomes 0, and the whole text is read.
        if (loading.Result is { } text)
            Parse(text[(text.IndexOf('\n') + 1)..]);
        else
            Log.Warning($"読み込み失敗:{filePath}");

        overlay.HideIndicatorOnly();
        IsDone = true;
    }

    void Parse(string json)
    {
        try
        {
            var parsed = RecordJson.Wire.Read<TResponse>(json);
            // The response is stored only after Finish has returned. If Finish throws, the error
            // is logged and the task counts as failed, and a retry runs Finish again from the
            // beginning.
            Finish(parsed);
            response = parsed;
        }
        catch (Exception exception)
        {
            Log.Error($"パース失敗:{filePath}", exception);
        }
    }
}

/// <summary>Stands for a request while there is no player to send it: its canned answer reaches the entities like a real one.</summary>
public sealed class TutorialRequestTask<TRequest, TResponse>(TRequest request, string filePath) : TutorialCommonTask<TResponse>(filePath)
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : class, IResponse<TRequest, TResponse>
{
    protected override void Finish(TResponse parsed)
    {
        // The request is attached first, so that the response already has it when OnFinishResponse
        // runs.
        parsed.SetRequest(request);
        parsed.OnFinishResponse();
    }
}

/// <summary>
/// A request type without a path throws as soon as ToTutorialTask builds the task, before anything
/// is queued or loaded. A new canned request therefore needs its own case in PathOf.
/// </summary>
public static class TutorialRequestTask
{
    /// <summary>Where the canned answer to such a request lies. Some of its words are in the player's language.</summary>
    public static string PathOf(IRequest request, string fileName, string language) => ResourcePaths.Format(
        request switch
        {
            PlayerSigninRequest => PathType.TutorialPlayerSignin,
            PlayerInitializeRequest => PathType.TutorialPlayerInitialize,
            UnitOpenUnitRequest => PathType.TutorialOpenUnit,
            _ => throw new ArgumentException($"登録していないリクエスト:{request.GetType().Name}", nameof(request)),
        },
        fileName, language);

    /// <summary>
    /// Taking the interface as the receiver lets the compiler infer both type arguments from the
    /// request alone. The cast holds as long as each request names itself as TRequest.
    /// </summary>
    public static TutorialRequestTask<TRequest, TResponse> ToTutorialTask<TRequest, TResponse>(
        this IRequest<TRequest, TResponse> request, string fileName)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse> =>
        new((TRequest)request, PathOf(request, fileName, Locale.Current.LanguageShort));
}
