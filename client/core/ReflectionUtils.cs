namespace Thandry.Services.Core;

/// <summary>Lets the framework make what the game provides without referring to it.</summary>
public static class ReflectionUtils
{
    public static T CreateInstance<T>() where T : new() => new();

    /// <summary>A new instance of the client's type of that full name, or none if there is no such type.</summary>
    public static T? CreateInstance<T>(string typeName) where T : class => (T?)typeof(ReflectionUtils).Assembly.CreateInstance(typeName);
}
