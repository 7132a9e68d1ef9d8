namespace Thandry.Services.Core;

/// <summary>The one switch for all touches and clicks. It outlives scenes; error and maintenance dialogs ignore it.</summary>
public static class EventSystemController
{
    public static bool IsInputEnable => Input.IsEnabled;

    public static void SetEnableCurrent(bool isEnable) => Input.IsEnabled = isEnable;
}
