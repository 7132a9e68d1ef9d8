namespace Korvane.Services;

/// <summary>Marks a handler that needs no access token. Its answer is plain JSON, as there is no device to encipher it for.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AnonymousAttribute : Attribute;
