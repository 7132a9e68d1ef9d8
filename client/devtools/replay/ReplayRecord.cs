/*
 * Holds a recording and writes it as JSON. RecordStart empties the same object for a new take, and
 * AddLog then appends the events in the order they came. Events are stored by type name, from
 * which Type finds the enum value again.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Pellox.Development;

public enum ReplayEventType { Unknown, ButtonClick, ButtonClickUp, ButtonClickDown, ButtonClickCancel, ToggleOn, ToggleOff }

/// <summary>What a tester pressed, with the pauses between.</summary>
public sealed class ReplayRecord
{
    public string Memo { get; set; } = "";
    public string? StartViewName { get; set; }
    /// <summary>
    /// A null, as JSON may hold, becomes an empty list, so readers need no check.
    /// </summary>
    public List<ReplayEventLog> Logs { get; init => field = value ?? []; } = [];

    public void RecordStart(string? startViewName)
    {
        StartViewName = startViewName;
        Logs.Clear();
    }

    public void AddLog(string viewName, string layerName, string objectName, ReplayEventType type, float timer) =>
        Logs.Add(new(viewName, layerName, objectName, timer, type.ToString()));

    public string ToJson() => JsonSerializer.Serialize(this);
}

/// <param name="Timer">Seconds since the event before.</param>
public sealed record ReplayEventLog(
    string ViewName, string LayerName, string ObjectName, float Timer, [property: JsonPropertyName("eventTypeName")] string EventTypeName)
{
    /// <summary>
    /// A stored name that matches no member gives the default value, Unknown, so such a log can
    /// still be read and fails only when it is played.
    /// </summary>
    [JsonIgnore]
    public ReplayEventType Type => Enum.GetValues<ReplayEventType>().FirstOrDefault(type => type.ToString() == EventTypeName);
}
