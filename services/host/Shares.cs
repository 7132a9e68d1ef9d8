using System.Reflection;

namespace Korvane.Services;

/// <summary>
/// Some answers report on the whole game. A feature fills its members of one in a public static method
/// <c>Share(HomeResponse response, Call call)</c>, which runs after the handler and in no particular order.
/// </summary>
static class Shares
{
    static readonly ILookup<Type, MethodInfo> ByResponse = typeof(Shares).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static))
        .Where(method => method.Name == "Share" && method.GetParameters() is [_, var call] && call.ParameterType == typeof(Call))
        .ToLookup(method => method.GetParameters()[0].ParameterType);

    public static void Collect(object response, Call call)
    {
        foreach (var share in ByResponse[response.GetType()])
            share.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [response, call], null);
    }
}
