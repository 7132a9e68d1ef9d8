namespace Pellox.Common.Messages;

/// <summary>Open the hot-deal offer with this id.</summary>
public sealed record OpenManuallyHotdealMessage(int Id);

/// <summary>The hot deal with this id was bought.</summary>
public sealed record ClearPurchasedHotdealMessage(int Id);

/// <summary>Hold back (true) or allow (false) the hot-deal pop-up.</summary>
public sealed record SuppressHotdealMessage(bool IsSuppress);

/// <summary>The hot-deal entity changed (offer id).</summary>
public readonly record struct UpdateHotdealEntityMessage(int Id);

public readonly record struct HideHotdealMessage;

/// <summary>Look for a hot deal to show at once.</summary>
public readonly record struct ForceAwakenHotdealMessage;
