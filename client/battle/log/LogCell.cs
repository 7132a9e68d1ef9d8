namespace Korvane.Town.Battle;

/// <summary>A fight of the guild war as a line of the log.</summary>
public abstract class VersusLogCell : Component
{
    public float Height => Node.Rect.PreferredSize.Y;

    public abstract void Setup(GvgBattleLogInfo logInfo);
}

/// <summary>One line of the log: the head of a turn, a message, or a fight of the guild war.</summary>
public sealed class LogCell : VariableScrollSizeCell
{
    public Node turnRT = null!;
    public Text turnNumberText = null!;
    public Text logText = null!;

    /// <summary>Only the guild war's log has one.</summary>
    public VersusLogCell? versusLogCell;

    public enum ParameterType { Turn, Message, Versus }

    public void Setup(Parameter parameter)
    {
        turnRT.SetActive(parameter.Type == ParameterType.Turn);
        logText.Node.SetActive(parameter.Type == ParameterType.Message);
        versusLogCell?.Node.SetActive(parameter.Type == ParameterType.Versus);
        if (parameter.BattleLogInfo is { } info)
            versusLogCell?.Setup(info);
        else
            (parameter.Type == ParameterType.Turn ? turnNumberText : logText).Value = parameter.Message;
    }

    /// <summary>The height that a line would have in a cell of that width. It works on a prototype.</summary>
    public float GetHeight(Parameter parameter, float width)
    {
        if (parameter.Type == ParameterType.Versus && versusLogCell is null)
            Log.Warning("Versusオブジェクトが設定されていません。");
        return parameter.Type switch
        {
            ParameterType.Turn => turnRT.Rect.Height ?? 0,
            ParameterType.Message => MathF.Ceiling(logText.Measure(parameter.Message, width).Size.Y),
            _ => versusLogCell?.Height ?? 0,
        };
    }

    public sealed class Parameter
    {
        public Parameter(string message, ParameterType type) => (Message, Type) = (message.ToNoBreakingSpace(), type);

        public Parameter(GvgBattleLogInfo battleLogInfo) => (BattleLogInfo, Type) = (battleLogInfo, ParameterType.Versus);

        public ParameterType Type { get; }
        public string Message { get; } = "";
        public GvgBattleLogInfo? BattleLogInfo { get; }

        /// <summary>A message from the text table.</summary>
        public static Parameter Of(string key, params ReadOnlySpan<object?> arguments) =>
            new(LocalizationText.Format(key, arguments), ParameterType.Message);
    }
}
