/*
 * Rewrites one line of text every tenth frame, in the view that the button has selected.
 */
using System.Text;

namespace Pellox.Development;

/// <summary>One line at a time: the frame rate, the graphics device or the server.</summary>
public sealed class FPSMeter : Component
{
    const int FrameCount = 10;
    const int UpdateFrequency = 10;

    public Text lineText = null!;
    public DebugTransitionTime transitionTime = null!;
    public CommonPushButton switchButton = null!;

    readonly float[] frameTimes = new float[FrameCount];
    readonly StringBuilder line = new();
    TextType shown;

    /// <summary>
    /// SwitchView steps by adding one and wraps after Env, so Env has to stay the last value.
    /// </summary>
    enum TextType { Fps, Gpu, Env }

    public void SwitchView() => shown = shown == TextType.Env ? TextType.Fps : shown + 1;

    public void ToggleActiveTransitionText() => transitionTime.ToggleActiveTransitionText();

    protected override void OnCreated() => switchButton.OnClickUp.AddListener(SwitchView);

    protected override void OnUpdate()
    {
        // The slots are used in a ring, so the array holds the latest ten frames. Unscaled time
        // keeps the time scale out of the rate.
        frameTimes[Time.Frame % FrameCount] = Time.UnscaledDelta;
        if (Time.Frame % UpdateFrequency != 0)
            return;
        Write(line.Clear());
        // Comparing first saves a new string and a text change when nothing differs.
        if (!line.Equals(lineText.Value.AsSpan()))
            lineText.Value = line.ToString();
    }

    void Write(StringBuilder text)
    {
        var (average, now) = (frameTimes.Average(), ServerDateTime.Now);
        // An average of 0.02 seconds reads 50.0 (20.00ms). The discard is there because a switch
        // expression cannot stand as a statement.
        _ = shown switch
        {
            TextType.Fps => text.Append($"FPS: {1 / average:0.0} ({average * 1000:0.00}ms)  ")
                .Append($"{now.Month}/{now.Day} {now.Hour}:{now.Minute}:{now.Second} ({Locale.Current.LanguageShort})"),
            TextType.Gpu => text.Append($"GPU: {Device.Current.GraphicsModel}"),
            _ => text.Append($"Env: {Environment.Current.Name}, WorldId: {WorldSettings.CurrentWorldId}"),
        };
    }
}
