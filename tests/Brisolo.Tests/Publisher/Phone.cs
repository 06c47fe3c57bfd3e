using Zt;
using Zt.Extend;

namespace Brisolo.Tests.Publisher;

/// <summary>Takes the stand-in's place behind the bridge, and writes down what arrives there.</summary>
sealed class Phone : IJavaSide, IJavaObject
{
    /// <summary>Each as its name and its arguments in JSON: <c>openAd["banner"]</c>.</summary>
    public List<string> Calls { get; } = [];

    public List<string> LogLines { get; } = [];

    public Dictionary<string, object> Answers { get; } = [];

    public IJavaObject currentActivity => this;

    public static Phone Connect()
    {
        var phone = new Phone();
        Java.Connect(phone);
        return phone;
    }

    public static string Written(string method, params object?[] args) => method + JsonRecord.Write(args);

    /// <summary>Sends a message to a manager, and lets it arrive.</summary>
    public static void Send(string manager, string method, string text)
    {
        Java.SendMessage(manager, method, text);
        GameLoop.RunFrame();
    }

    public IJavaObject? FindClass(string name) => this;

    public object? Call(string method, object?[] args)
    {
        (method == "d" ? LogLines : Calls).Add(Written(method, args));
        return Answers.GetValueOrDefault(method);
    }
}
