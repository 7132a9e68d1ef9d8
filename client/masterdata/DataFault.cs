namespace MasterData;

/// <summary>The one answer to a hole in the game data: a line in the log, once, and then none, 0 or the empty text.</summary>
static class DataFault
{
    public static T? Report<T>(string message)
    {
        Log.ErrorOnce(message);
        return default;
    }

    public static string ReportText(string message) => Report<string>(message) ?? "";
}
